using Game.Data;
using Game.Features.Events;
using Game.Features.Heroes;
using Game.Features.Shops.Packages;
using Game.Services;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Widgets;
using QvMetaTable.Defines;

namespace Play.Tests.Data;

/// <summary>The pass of an event with the store's stand-in and a real server behind it.</summary>
[Collection(nameof(SignedInGame))]
public sealed class EventPassTest : IDisposable
{
    private const int Group = 4, Package = 1040, Chains = 6;

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>The question stood there while the run ended.</summary>
    [Fact]
    public void No_step_of_the_next_run_is_opened_in_place_of_the_one_that_was_shown()
    {
        _game.GiveCurrency(InventoryDataManager.FreeDiaId, 1000);
        _game.Clock.Ahead = TimeSpan.FromDays(1);
        _game.Arrive();
        _game.Ask(done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));
        _game.OpenStage();
        var door = ContentBase.OfScene<EventBannerContent>();
        var info = Look(door);
        long dia = SignedInGame.Data.Inventory.Dia, end = info.EndAt!.Value - 1;
        door.UnlockStep(info, EventBannerContent.GetPassRewards(info).Single(static step => step.IsUnlockBtnActive).MetaData);
        _game.Clock.Pass(TimeSpan.FromDays(14));
        Util.SetTimeGap(_game.Clock.GetUtcNow().UtcDateTime);
        LookAgain();
        _game.Tap("_btnConfirm");
        LookAgain();
        var next = SignedInGame.Data.Event.GetEventInfo(EventType.EventSeasonPass, Group)!;
        Assert.Equal((dia, 0, true), (SignedInGame.Data.Inventory.Dia, next.EventSeasonPasses!.SeasonPoint, next.StartAt > end));

        void LookAgain() => _game.Ask(static done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, false));
    }

    [Fact]
    public void Missions_open_steps_money_opens_the_next_one_and_the_pass_pays_also_for_what_was_reached_before()
    {
        _game.OpenStore();
        _game.GiveCurrency(InventoryDataManager.FreeDiaId, 1000);
        _game.Clock.Ahead = TimeSpan.FromDays(1);
        _game.Arrive();
        _game.Ask(done => SignedInGame.Data.Event.OnReqGetUserAllEventMissionsAsync(done, true));
        var popups = _game.OpenStage();
        var door = ContentBase.OfScene<EventBannerContent>();
        var info = Look(door);
        Assert.Equal((0, 0), (info.EventSeasonPasses!.SeasonPoint, Ready(info).Count));

        // The first step for diamonds.
        long dia = SignedInGame.Data.Inventory.Dia;
        var first = EventBannerContent.GetPassRewards(info).Single(static step => step.IsUnlockBtnActive).MetaData;
        door.UnlockStep(info, first);
        _game.Tap("_btnConfirm");
        _game.Until(() => info.EventSeasonPasses.SeasonPoint > 0);
        Assert.Equal((first.LvUpGoalPoint, dia - first.NextLvUnlockAmount), (info.EventSeasonPasses.SeasonPoint, SignedInGame.Data.Inventory.Dia));
        Assert.Equal([first.Id], Ready(info));

        // Whatever there is to do is done: a chain shows its next mission when one is paid, and keeps the last.
        _game.Arrange(static player =>
        {
            foreach (var deed in Enum.GetValues<QuestObject>()) player.Did(deed, 100_000);
        });
        info = Look(door);
        for (int round = 0; Missions(info) is { Count: > 0 } missions; round++)
        {
            Assert.Equal((Chains, true), (missions.Count, round < 4));
            int before = info.EventSeasonPasses!.SeasonPoint;
            door.OnReqReceiveEventReward(info, missions);
            _game.Until(() => popups.GetTopPopup() is CommonRewardPopup { IsOpened: true });
            Assert.True(info.EventSeasonPasses.SeasonPoint > before || round == 3);
            popups.GetTopPopup()!.Close();
        }

        // What is paid stays on the list, and is not collected again.
        Assert.Equal(Chains, EventBannerContent.GetPassMissions(info, true).Count);
        var all = new List<Button>();
        popups.GetTopPopup()!.GameObject.GetAllInChildren(all);
        Assert.False(all.Single(static key => key.GameObject.Name == "_btnGetAll").LooksEnabled);

        var steps = Ready(info);
        Assert.Equal(12, steps.Count);
        Take(door, info, steps, popups);

        // The pass, which the event's own key offers.
        popups.CloseAll();
        var shop = ContentBase.OfScene<PackageshopMainContent>();
        var opening = shop.OpenAsync(Package);
        _game.Until(() => opening.IsCompleted && shop.IsOpen);
        Assert.Equal("event_pass", shop.CurrentShelf?.Name);
        Assert.True(EventBannerContent.IsPassOnSale(info));
        var buying = shop.ReqBuyItem(Package, null, null);
        _game.Tap("StoreYes");
        _game.Until(() => buying.IsCompleted && popups.IsOpenPopup(PopupId.CommonMessageConfirm));
        _game.Until(() => SignedInGame.Data.Mission.HasEventReward(Group));
        popups.CloseAll();
        info = Look(door);
        Assert.True(info.EventSeasonPasses!.UsingPass);
        Assert.Equal(steps, Ready(info));
        Take(door, info, steps, popups);
        Assert.Equal(steps, info.EventSeasonPasses.PaidRewarded!.Order());

        // The wind stops while the player still looks.
        Assert.True(popups.IsOpenPopup(PopupId.EventBanner));
        door.OnEnded(info);
        Assert.False(popups.IsOpenPopup(PopupId.EventBanner));
        Assert.Null(SignedInGame.Data.Event.GetEventInfo(EventType.EventSeasonPass, Group));
    }

    private static List<int> Ready(EventInfoData info) => [.. EventBannerContent.GetPassRewards(info).Where(EventBannerContent.CanReceive).Select(static step => step.MetaData.Id)];

    private static List<int> Missions(EventInfoData info) =>
        [.. EventBannerContent.GetPassMissions(info, true).Where(static mission => mission is { IsPossibleReward: true, IsComplete: false }).Select(static mission => mission.MetaId)];

    private void Take(EventBannerContent door, EventInfoData info, List<int> steps, PopupManager popups)
    {
        door.ReceiveSteps(info, steps);
        _game.Until(() =>
        {
            // A hero's new look makes an entrance first.
            if (popups.GetTopPopup() is CommonUnitInfoPopup { IsOpened: true } entrance) entrance.OnClick_Escape();
            return Ready(info).Count == 0 && popups.GetTopPopup() is CommonRewardPopup { IsOpened: true };
        });
        popups.GetTopPopup()!.Close();
    }

    private EventInfoData Look(EventBannerContent door)
    {
        var asked = door.Show(EventType.EventSeasonPass, Group);
        _game.Until(() => asked.IsCompleted);
        return Assert.Single(door.Banners);
    }
}
