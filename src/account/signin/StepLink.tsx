import { Row } from '@/kit/Row';
import { TextLink } from '@/kit/TextLink';

/** The other way on, below a step's button. */
export function StepLink(props: { text: string; onPress: () => void }) {
  return (
    <Row justify="center" style={{ marginVertical: -8 }}>
      <TextLink {...props} />
    </Row>
  );
}
