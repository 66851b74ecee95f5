"""Cuts the app's Arabic-script fonts out of the Vazirmatn family.

    npm install --no-save @expo-google-fonts/vazirmatn
    python3 scripts/brand/fonts.py        (needs fonttools)

The files keep the names under which the app registers them. Inside, each has a name of its own: iOS refuses
a second font with the same name, and Kurdish shares its weight with the Arabic semi-bold.
"""
from pathlib import Path
from shutil import copyfile

from fontTools import subset
from fontTools.ttLib import TTFont

ROOT = Path(__file__).resolve().parents[2]
SOURCE = ROOT / 'node_modules/@expo-google-fonts/vazirmatn'
TARGET = ROOT / 'src/assets/fonts'

FACES = {
    'YekanBakh-Light': ('300Light', 'Ziruzi Arabic', 'Light'),
    'YekanBakh-Regular': ('400Regular', 'Ziruzi Arabic', 'Regular'),
    'YekanBakh-SemiBold': ('600SemiBold', 'Ziruzi Arabic', 'SemiBold'),
    'YekanBakh-Bold': ('700Bold', 'Ziruzi Arabic', 'Bold'),
    # Kurdish has this one face for titles and small print alike; a full bold clogs its small marks.
    'RudawBold': ('600SemiBold', 'Ziruzi Kurdish', 'SemiBold'),
}
LATIN = 'U+0020-007E,U+00A0-017F'
ARABIC = 'U+0600-06FF,U+FDFC'
PUNCTUATION = 'U+200B-200F,U+2010-2027,U+202A-202F,U+2030,U+2039,U+203A,U+20AC,U+2122,U+2212'
COPYRIGHT, VERSION, LICENCE, LICENCE_URL = 0, 5, 13, 14  # numbers of the texts that a font file carries
DIRECTION_ISOLATES = range(0x2066, 0x206A)


def cut(weight):
    options = subset.Options(hinting=False, notdef_outline=True, name_IDs=[COPYRIGHT, VERSION, LICENCE, LICENCE_URL])
    options.layout_features += ['tnum']
    options.drop_tables += ['STAT']
    font = TTFont(SOURCE / weight / f'Vazirmatn_{weight}.ttf')
    subsetter = subset.Subsetter(options)
    subsetter.populate(unicodes=subset.parse_unicodes(','.join([LATIN, ARABIC, PUNCTUATION])))
    subsetter.subset(font)
    return font


def hide_isolates(font):
    """The family lacks these invisible characters; without a glyph they would split a text between two fonts."""
    for table in font['cmap'].tables:
        if table.isUnicode():
            table.cmap.update({code: table.cmap[0x200E] for code in DIRECTION_ISOLATES})


def rename(font, family, style):
    full_name = f'{family} {style}'
    post_script_name = full_name.replace(' ', '')
    for name_id, text in {1: full_name, 2: 'Regular', 3: post_script_name, 4: full_name, 6: post_script_name,
                          16: family, 17: style}.items():
        font['name'].setName(text, name_id, platformID=3, platEncID=1, langID=0x409)


for file_name, (weight, family, style) in FACES.items():
    face = cut(weight)
    hide_isolates(face)
    rename(face, family, style)
    face.save(TARGET / f'{file_name}.ttf')
copyfile(SOURCE / 'LICENSE_FONT', TARGET / 'OFL.txt')
