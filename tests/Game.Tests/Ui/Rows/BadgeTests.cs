/*
 * Checks that a badge whose condition is met by an inbox post shows its dot only once the feature
 * in Since is unlocked.
 */
using Game.Data;
using Game.Shell;
using Game.Ui.Widgets;
using QvApiModels.ContentsUnlock;
using QvEngine.Layouts;

namespace Game.Tests.Ui.Rows;

public sealed class BadgeTests : RowTest
{
    [Fact]
    public void A_mark_stays_dark_until_its_feature_has_opened()
    {
        var data = GameService.Instance.DataManager;
        data.Inbox.SetInboxList([new() { PostId = 1 }]);
        data.Badge.SetData(BadgeDataManager.Category.Inbox);
        var badge = LayoutLibrary.Load("Parts/Badge").Create<UIBadge>(Root);
        // Switched off until its conditions and the lock are set, so that it first shows with both
        // in place.
        badge.GameObject.SetActive(false);
        (badge.Conditions, badge.Since) = (nameof(BadgeCondition.Inbox_NotRead), ContentsType.Store);
        Tell(UnlockType.Lock);
        badge.GameObject.SetActive(true);
        Assert.False(Sees(badge, "_goDot"));
        // The badge stays active here, so the unlock itself has to light it.
        Tell(UnlockType.Unlock);
        Assert.True(Sees(badge, "_goDot"));

        void Tell(UnlockType shop) => data.ContentUnlock.SetContentsUnlock(new() { contentsUnlockInfos = [new() { ContentsType = ContentsType.Store, UnlockType = shop }] });
    }
}
