/*
 * Drives the reward popup through steps and simulated input, and checks how rewards land, when
 * closing is reported and that a hero's popup in front does not block it. Open fills the popup and
 * hands it a callback that raises _closed; Step then advances the interface, and Landed counts the
 * rows whose alpha has risen. List, Row and Landed look into whichever popup is on top, so the
 * reward popup must be there when they run.
 */
using Game.Data;
using Game.Features.Heroes;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvApiModels.Common;
using QvEngine.Input;
using QvEngine.Widgets;

namespace Game.Tests.Ui;

public sealed class RewardPopupTests : InterfaceTest
{
    private int _closed;

    [Fact]
    public void Rewards_land_one_after_the_other_and_then_the_popup_closes_at_the_first_tap()
    {
        var rewards = Open(8);
        Step(20);
        // Some but not all of the 8 rows are past the alpha limit at this point, which shows that
        // they land in turn and not together.
        Assert.InRange(Landed(rewards), 1, 7);
        Step(120);
        Assert.Equal(8, Landed(rewards));
        Press(Key.Enter);
        Assert.Equal((1, null), (_closed, Popups.GetTopPopup()));
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tap_or_the_back_key_lets_all_land_at_once_and_keeps_the_popup(bool usesKey)
    {
        var rewards = Open(30);
        var buttons = new List<Button>();
        Popups.GetTopPopup()!.GameObject.GetAllInChildren(buttons);
        var key = buttons.Find(static button => button.Text == "OK")!;
        Step(12);
        Hurry();
        Assert.Equal(0, _closed);
        // The list has no row for every index, so the expected number is that of the rows which
        // exist now, not 30.
        Assert.Equal(Enumerable.Range(0, 30).Count(index => Row(index) != null), Landed(rewards));

        // Those that are scrolled to later show what was gained, not what it was made from.
        Assert.All(rewards, static reward => Assert.True(reward.ReasonItemFx));
        List().StartWith(29);
        Step(2);
        Assert.Equal(1, Row(29)!.CanvasGroup.Alpha);
        Step(15);
        Hurry();
        Assert.Equal(1, _closed);

        void Hurry()
        {
            if (usesKey) Press(Key.Back);
            else Tap(key.Transform.Position);
        }
    }

    [Fact]
    public void A_hero_who_is_sent_away_at_once_does_not_keep_the_rewards_back()
    {
        var hero = Game.MetaTableManager.UnitRepository.GetValues()[0];
        Popups.OpenRewardPopup(UIUtils.GetRewardList([new RewardItem { Type = TransactionItemType.Hero, MetaId = hero.Id, Amount = 1 }]));
        // The hero's figure is read by another thread, which takes real time.
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                var top = Popups.GetTopPopup();
                if (top is CommonUnitInfoPopup) top.Close();
                // Nothing else advances the interface while SpinUntil polls, so each poll must
                // step it itself.
                Step(1);
                return Popups.IsOpenPopup(PopupId.CommonReward);
            },
            Patience.Long));
    }

    [Fact]
    public void Whoever_goes_elsewhere_has_left_the_rewards_but_a_new_start_of_the_game_tells_nobody()
    {
        Open(3);
        Popups.CloseAll();
        // CloseAll leaves the count at 0, so the 1 expected below can only come from LeaveAll.
        Assert.Equal(0, _closed);
        Open(3);
        Popups.LeaveAll();
        Assert.Equal((1, null), (_closed, Popups.GetTopPopup()));
    }

    private static ListView List()
    {
        var lists = new List<ListView>();
        Popups.GetTopPopup()!.GameObject.GetAllInChildren(lists);
        return Assert.Single(lists);
    }

    private static RewardListItem? Row(int index) => List().RowAt<RewardListItem>(index);

    private static int Landed(List<RewardListItem.RewardListItemData> rewards) =>
        Enumerable.Range(0, rewards.Count).Count(static index => Row(index) is { } row && row != null && row.CanvasGroup.Alpha > 0.9f);

    private List<RewardListItem.RewardListItemData> Open(int count)
    {
        // Amounts start at 1, so no reward is empty, while the last argument is its index from 0.
        var rewards = Enumerable.Range(0, count)
            .Select(static i => UIUtils.GetRewardData(TransactionItemType.Currency, InventoryDataManager.GoldId, i + 1, i)!).ToList();
        Popups.OpenRewardPopup(rewards, () => _closed++);
        Step(1);
        return rewards;
    }
}
