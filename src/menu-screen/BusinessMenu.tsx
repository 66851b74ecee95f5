/*
 * Shows a business's menu once it is loaded and no question of age is open, and otherwise a
 * skeleton, a failure or a notice. `BusinessMenu` starts the queries and holds the cart, and hands
 * both menu and cart to `LoadedMenu`. The buy-again query is only set going here: with an empty
 * `notifyOnChangeProps`, its answer doesn't draw this component again.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { buyAgainQuery } from '@/catalogue/buy-again/buyAgainCache';
import { useMenuOverview } from '@/catalogue/menus/useMenuOverview';
import { answerOf } from '@/core/api/answerOf';
import { CategoryAgeGate } from '@/core/chrome/CategoryAgeGate';
import { safeGoBack } from '@/core/navigation/safeGoBack';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { useBackPress } from '@/platform/useBackPress';

import { LoadedMenu } from './LoadedMenu';
import { MenuBar } from './MenuHeader';
import { MenuSkeleton } from './MenuSkeleton';
import { useAgeCheck } from './useAgeCheck';
import { useMenuCart } from './useMenuCart';

/** One business's menu, from the first moment on. */
export function BusinessMenu({ businessId }: { businessId: string }) {
  const menu = useMenuOverview(businessId);
  const cart = useMenuCart(businessId);
  // Asked for along with the menu, so that what stands above the products is settled before them.
  useQuery({ ...buyAgainQuery(businessId, useUserKey()), notifyOnChangeProps: [] });
  const navigation = useNavigation();
  // While the question is open, the data is there but `WithoutMenu` stands in, so the skeleton is
  // what lies behind the gate.
  const age = useAgeCheck(businessId, menu.data);
  return (
    <>
      {menu.data && !age.isAsked ? (
        <LoadedMenu businessId={businessId} menu={menu.data} cart={cart} />
      ) : (
        <WithoutMenu menu={menu} />
      )}
      <CategoryAgeGate
        open={age.isAsked}
        onConfirm={age.confirm}
        onCancel={() => safeGoBack(navigation)}
      />
    </>
  );
}

/** While it is loaded for the first time, and when it couldn't be. */
export function WithoutMenu({ menu }: { menu?: ReturnType<typeof useMenuOverview> }) {
  // Called without a menu, as for an id that isn't valid, it goes straight to the notice that
  // nothing was found. A retry makes `isFetching` true, which brings the skeleton back.
  const navigation = useNavigation();
  const leave = () => safeGoBack(navigation);
  useBackPress(useIsFocused(), leave);
  return (
    <>
      <MenuBar onBack={leave} />
      {menu?.isFetching || menu?.data ? (
        <MenuSkeleton />
      ) : menu && !isMissing(menu.error) ? (
        <LoadingFailed onRetry={() => void menu.refetch()} />
      ) : (
        <NotFound onLeave={leave} />
      )}
    </>
  );
}

function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const text = useText();
  return <LoadFailure title={text('menuPage.couldNotLoadMenu')} onRetry={onRetry} />;
}

function NotFound({ onLeave }: { onLeave: () => void }) {
  const text = useText();
  return (
    <Notice
      icon="solar:shop-2-linear"
      title={text('menuPage.menuNotFound')}
      button={{ text: text('common.back'), onPress: onLeave }}
    />
  );
}

/**
 * Only a 404 counts as missing. An error with another status, or with no answer at all, offers a
 * retry instead.
 */
const isMissing = (error: unknown) => answerOf(error)?.status === 404;
