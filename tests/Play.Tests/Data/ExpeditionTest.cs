using Game.Features.Expeditions;
using Game.Shell;
using Game.Ui;
using Game.Ui.Popups;
using LocalServer.Campaign;
using QvApiModels.Expedition.Enums;
using QvEngine;

namespace Play.Tests.Data;

/// <summary>Expeditions with a real server behind them.</summary>
[Collection(nameof(SignedInGame))]
public sealed class ExpeditionTest : IDisposable
{
    /// <summary>Wants two heroes and no helper. What the harbour offers is drawn.</summary>
    private const int SmallErrand = 101;

    private const int SoulDust = 9100003, LastStage = 2000040;

    /// <summary>Everybody begins with them.</summary>
    private static readonly int[] Weak = [1014, 1018, 1019];

    private readonly SignedInGame _game = new();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_party_flies_out_comes_home_with_its_finds_once_and_makes_room_for_the_next()
    {
        var (popups, harbour) = OpenHarbour();
        var slot = harbour.ListItemDatas[0];
        SendOff(harbour, 0);
        Assert.Equal(slot.MetaData!.RequiredHeroAmount, SignedInGame.Data.Expedition.HeroMetaIds.Count);
        harbour.OnReqDeckSetup(harbour.ListItemDatas[0]);
        Assert.IsType<ExpeditionPage>(GameService.Instance.PageManager.CurrentPage);

        // Home at once, for soul dust. A second tap changes nothing.
        long dust = SignedInGame.Data.Inventory.GetCurrencyAmount(SoulDust);
        _ = harbour.OnReqDone(0, 0, true);
        _ = harbour.OnReqDone(0, 0, true);
        _game.Until(() => SignedInGame.Data.Inventory.GetCurrencyAmount(SoulDust) != dust);
        long after = SignedInGame.Data.Inventory.GetCurrencyAmount(SoulDust);
        Assert.Equal(ExpeditionState.Expedition, harbour.ListItemDatas[0].State);
        var seen = new List<PopupId>();
        _game.Until(() => Leaf(popups, seen) && harbour.ListItemDatas[0].State == ExpeditionState.Ready);
        Assert.Equal([PopupId.ExpeditionDiary, PopupId.ExpeditionResult, PopupId.CommonReward], seen);
        Assert.Equal(after, SignedInGame.Data.Inventory.GetCurrencyAmount(SoulDust));
        Assert.Empty(SignedInGame.Data.Expedition.HeroMetaIds);
        Assert.False(GameService.Instance.PageManager.CurrentPage!.IsWaitEscape);
    }

    [Fact]
    public void Another_errand_is_found_at_once_for_soul_dust_and_a_party_that_is_called_back_makes_room()
    {
        var (_, harbour) = OpenHarbour();
        harbour.OnResetPopup(0, 0);
        _game.Tap("_btnConfirm");
        _game.Until(() => harbour.ListItemDatas[0].State == ExpeditionState.Reset);
        long dust = SignedInGame.Data.Inventory.GetCurrencyAmount(SoulDust);
        harbour.OnResetSkipWaitingPopup(harbour.ListItemDatas[0]);
        _game.Tap("_btnConfirm");
        _game.Until(() => harbour.ListItemDatas[0].State == ExpeditionState.Ready);
        Assert.True(SignedInGame.Data.Inventory.GetCurrencyAmount(SoulDust) < dust);

        SendOff(harbour, 0);
        var slot = harbour.ListItemDatas[0];
        harbour.OnReqGiveUpPopup(slot.Index, slot.SlotId, slot.Time);
        _game.Tap("_btnConfirm");
        _game.Until(() => harbour.ListItemDatas[0].State != ExpeditionState.Expedition);
        Assert.Empty(SignedInGame.Data.Expedition.HeroMetaIds);
        Assert.False(GameService.Instance.PageManager.CurrentPage!.IsWaitEscape);
    }

    [Fact]
    public void A_request_that_fails_leaves_the_harbour_open()
    {
        var (popups, harbour) = OpenHarbour();
        _game.Arrange(static player => player.Pay(QvApiModels.Inventory.Private.TransactionReason.Test, 1, LocalServer.Inventory.Goods.Currency(SoulDust, 5000)));
        SendOff(harbour, 0);
        var refused = harbour.OnReqDone(0, 0, true);
        _game.Until(() => refused.IsCompleted && popups.GetTopPopup() == null && !GameService.Instance.PageManager.CurrentPage!.IsWaitEscape || Close(popups));
        Assert.Equal(ExpeditionState.Expedition, harbour.ListItemDatas[0].State);

        // The question whether to call them back confirms itself when they are home, and then must not send them away empty-handed.
        harbour.OnReqGiveUpPopup(0, 0, Game.Services.Util.GetCurrentTimeStamp() - 1);
        for (int i = 0; i < 60; i++) FrameLoop.Step();
        Assert.Equal(ExpeditionState.Expedition, SignedInGame.Data.Expedition.Slots![0].State);
    }

    [Fact]
    public void Heroes_with_one_or_two_stars_are_chosen_where_nobody_better_is_free()
    {
        OpenHarbour();
        SignedInGame.Data.Expedition.HeroMetaIds.AddRange(SignedInGame.Data.Hero.GetHeroInventoryUnits().Select(static hero => hero.UnitMetaId).Except(Weak));
        var party = ContentBase.OfScene<ExpeditionDeckSetupContent>();
        party.SetData(0, GameService.Instance.MetaTableManager.ExpeditionRepository.Get(SmallErrand)!, null);
        party.OnAutoSelect();
        Assert.True(party.IsMaxSelectHeroItemCount);
    }

    private static bool Close(PopupManager popups)
    {
        if (popups.GetTopPopup() is { } top && top != null) top.OnClick_Escape();
        return false;
    }

    /// <summary>Goes on to whatever comes next.</summary>
    private static bool Leaf(PopupManager popups, List<PopupId> seen)
    {
        if (popups.GetTopPopup() is not { } top || top == null)
        {
            if (GameService.Instance.PageManager.CurrentPage is ExpeditionPage page) page.OnClick_Escape();
            return true;
        }

        if (!seen.Contains(top.GetId())) seen.Add(top.GetId());
        top.OnClick_Escape();
        return true;
    }

    private void SendOff(ExpeditionContent harbour, int place)
    {
        harbour.OnReqDeckSetup(harbour.ListItemDatas[place]);
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is ExpeditionDeckSetupPage { IsOpened: true });
        var party = ContentBase.OfScene<ExpeditionDeckSetupContent>();
        foreach (var hero in party.HeroDatas) _ = party.UpdateSelectHeroItem(hero.UnitData!.Id);
        foreach (var helper in party.HelperDatas) _ = party.UpdateSelectHelperItem(helper.HelperId);
        Assert.True(party.IsMaxSelectHeroItemCount && party.IsMaxSelectHelperItemCount);
        _ = party.OnReqEnter();
        _game.Until(() => harbour.ListItemDatas[place].State == ExpeditionState.Expedition);
    }

    private (ScenePopupManager Popups, ExpeditionContent Harbour) OpenHarbour()
    {
        _game.Arrange(static player =>
        {
            player.State<CampaignState>().ClearedStageId = LastStage;
            for (int hero = 1003; hero < 1010; hero++) player.Grant(QvApiModels.Inventory.Private.TransactionReason.Test, LocalServer.Inventory.Goods.Hero(hero, 1));

            // Great errands want somebody to help.
            for (int helper = 1; helper < 4; helper++) player.Grant(QvApiModels.Inventory.Private.TransactionReason.Test, LocalServer.Inventory.Goods.Helper(helper, 1));
        });
        _game.GiveCurrency(SoulDust, 5000);
        _game.Arrive();
        var popups = _game.OpenStage();
        var harbour = ContentBase.OfScene<ExpeditionContent>();
        _ = harbour.OnStartContentAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is ExpeditionPage { IsOpened: true });
        return (popups, harbour);
    }
}
