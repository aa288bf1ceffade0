using Game.Data;
using Game.Requests;
using Game.Services;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui.Popups;
using LocalServer.Inventory;
using QvApiModels.Campaign;
using QvApiModels.Common;
using QvApiModels.ErrorCodes;
using QvApiModels.Inventory;
using QvApiModels.Inventory.Private;
using QvApiModels.Postbox;
using QvApiModels.Tavern;
using QvEngine;
using QvEngine.Input;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvSdk;
using Tests.Shared.Play;
using static Game.Data.BadgeDataManager;

namespace Play.Tests.Data;

/// <summary>What the client knows of the player, against the server: after every answer both must say the same.</summary>
[Collection(nameof(SignedInGame))]
public sealed class PlayerDataTest : IDisposable
{
    private const int FirstStage = 2000001, Stages = 4, RegularDraw = 4200001, WithTickets = 1;

    private readonly SignedInGame _game = new();

    private static DataManager Data => SignedInGame.Data;

    private static NetworkHandler Network => GameService.Instance.NetworkHandler;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_newcomers_first_rewards_reach_everything_that_shows_them()
    {
        _game.Arrive();
        ExpectTheServersView();
        int gold = 0, stages = 0, unlocks = 0, tavern = 0;
        Data.Inventory.ChangedGoldAmount += () => gold++;
        Data.Campaign.ActionChangedClearedStage += _ => stages++;
        Data.ContentUnlock.UpdateContentUnlock += () => unlocks++;
        Data.Badge.AddAction(Category.Tavern, () => tavern++);

        var mail = _game.Ask<ReceiveManyResponse>(done => Network.Inbox.ReceiveManyAsync(done, null));
        Apply(mail.Consumes, mail.Acquires);
        Assert.Equal(2, tavern);

        Assert.False(Data.Hero.HasNewBadgeHero(HeroDataManager.Page.Heroes));
        for (int stage = FirstStage; stage < FirstStage + Stages; stage++) Win(stage);
        Assert.Equal((FirstStage + Stages, Stages - 1), (Data.Campaign.CurrentStageId, stages));
        Assert.True(gold > 0);
        _game.Until(() => unlocks > 0);

        Assert.True(((TavernData)Data.Badge.GetData(Category.Tavern)!).HasTicket10);
        var drawn = _game.Ask<GachaResponse>(done => Network.Tavern.HeroGachaAsync(
            NetworkHandler.TransactionId, RegularDraw, WithTickets, 10, Data.Tavern.IsHeroGachaSale(RegularDraw), done, null, null, null));
        Apply(drawn.Consumes, drawn.Acquires);
        int power = 0;
        List<(int Unit, int Power)> heroes = [];
        _game.Arrange(player => (power, heroes) = (player.Heroes.Power, [.. player.Heroes.All.Select(static hero => (hero.UnitMetaId, hero.BattlePower))]));
        // Two answers come in the background: who are the strongest, and what the fates add to every hero.
        _game.Until(() => Data.User.HeroTotalPower == power && heroes.TrueForAll(static hero => Data.Hero.GetUnitPower(hero.Unit) == hero.Power));
        Assert.True(((HeroData)Data.Badge.GetData(Category.Hero)!).HasNew);
        Assert.True(((BadgeDataManager.UserInfoData)Data.Badge.GetData(Category.UserInfo)!).UnlockPortrait);
        ExpectTheServersView();

        // The marks are there after a restart too, until the player has looked.
        Data.Hero.OnInitialize();
        Assert.True(Data.Hero.ClearNewBadgeHero(HeroDataManager.Page.Heroes));
        Data.Hero.OnInitialize();
        Assert.False(Data.Hero.HasNewBadgeHero(HeroDataManager.Page.Heroes));
        Assert.True(Data.Hero.HasNewBadgeHero(HeroDataManager.Page.FateDetail));
    }

    [Fact]
    public void Who_closes_the_game_is_signed_out()
    {
        _game.Arrive();
        var line = Network.Client!;
        GameService.Instance.UserAuth.OnInitialize();
        ApplicationEvents.Quit();
        var refusal = Assert.Throws<QvApiException>(() => _game.Get(line.Member.GetLobbyAsync));
        Assert.Equal(QvErrorCode.ECA_INVALID_SESSIONID, refusal.ResultCode);
    }

    /// <summary>Several classes have methods of the same name.</summary>
    [Fact]
    public void The_report_of_a_refusal_names_the_class_that_asked()
    {
        _game.Arrive();
        Network.Member.ModifyNicknameAsync("x", "1", null);
        string log = QvEngine.Storage.PlayerFiles.PathOf("services.log");
        _game.Until(() => File.Exists(log) && File.ReadAllText(log).Contains("Method: MemberRequest.ModifyNicknameAsync", StringComparison.Ordinal));
    }

    /// <summary>And not when somebody next asks for the time, which would be late by the time in between.</summary>
    [Fact]
    public void The_clock_is_set_as_an_answer_comes()
    {
        _game.Arrive();
        long before = Util.TimeGap, after = before;
        _game.Clock.Pass(TimeSpan.FromHours(1));
        _game.Ask(done => Network.Inventory.CurrencyListAsync(_ =>
        {
            after = Util.TimeGap;
            done();
        }));
        Assert.InRange(TimeSpan.FromMilliseconds(before - after).TotalMinutes, 59, 61);
    }

    [Fact]
    public void Energy_comes_back_while_the_player_looks_on()
    {
        _game.Arrive();
        var energy = Data.Ap.GetApItem(ApDataManager.DefaultApId)!;

        // A new level fills it up.
        for (int stage = FirstStage; energy.IsMaxAp; stage++) Win(stage);
        int before = energy.ApCount, changes = 0;
        Data.Ap.ApCountChanged += () => changes++;

        // The next answer, whatever it is about, tells the client how late it is.
        _game.Clock.Pass(TimeSpan.FromSeconds(energy.Item.CurrentInterval));
        _game.Ask<CurrencyResponse>(Network.Inventory.CurrencyListAsync);
        // A late answer to the last win may raise the event as well, with the number that was there.
        _game.Until(() => changes > 0 && energy.ApCount != before);
        Assert.Equal(before + 1, energy.ApCount);
    }

    [Fact]
    public void Tickets_of_the_new_day_come_while_the_player_looks_on()
    {
        _game.Arrange(static player => player.Pay(TransactionReason.Test, Goods.Energy(ApDataManager.AirTicketId, 5)));
        _game.Arrive();
        var tickets = Data.Ap.GetApItem(ApDataManager.AirTicketId)!;
        Assert.Equal("0/5", tickets.GetApCountString());
        _game.Clock.Pass(TimeSpan.FromDays(1));
        _game.Ask<CurrencyResponse>(Network.Inventory.CurrencyListAsync);
        _game.Until(() => tickets.IsMaxAp);
    }

    [Fact]
    public void Who_runs_out_can_eat_what_is_in_the_bag_or_buy_more()
    {
        const int Loaf = 9200411, Snack = 3000213, HonourKey = 9110007, RaidTicket = 9110004, Invitation = 9100025;
        int[] refills = [9200405, 9200407];
        foreach (int refill in refills) _game.Give(refill, 1);
        _game.Give(Loaf, 2);
        _game.Give(Snack, 1);
        _game.GiveCurrency(InventoryDataManager.FreeDiaId, 100);
        _game.Arrange(static player => player.Pay(TransactionReason.Test, Goods.Energy(HonourKey, 3)));
        _game.Arrive();
        _game.OpenStage();
        var energy = Data.Ap.GetApItem(ApDataManager.DefaultApId)!;
        int before = energy.ApCount;
        Assert.Equal((true, false), (Data.Ap.HasApItem(ApDataManager.DefaultApId, before + 70), Data.Ap.HasApItem(ApDataManager.DefaultApId, before + 71)));

        Data.Ap.OpenApChargingPopup(ApDataManager.DefaultApId, ChargeApOpenType.Recharge);
        _game.Tap("ChargeApPopup/_btnInven");
        _game.Tap("InventoryItemUsePopup/_btnUse");
        _game.Until(() => energy.ApCount == before + 30);
        GameService.Instance.PopupManager.CloseAll();

        // Whoever has paid for it can set off at once, before the server counts anew.
        Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, new RewardItem { Type = TransactionItemType.Ap, MetaId = ApDataManager.DefaultApId, Amount = 7 });
        Assert.Equal(before + 37, energy.ApCount);

        Data.Ap.OpenApChargingPopup(HonourKey, ChargeApOpenType.Recharge);
        _game.Tap("ChargeApPopup/_btnPurchase");
        _game.Until(static () => Data.Ap.IsEnoughAp(HonourKey, 1));

        // Nobody sells these, but the tap has its answer, which knows of those in the bag.
        var toasts = GameService.Instance.ToastManager;
        toasts.OnInitialize(GameService.Instance.SceneController.GetCurScene()!);
        Data.Ap.OpenApChargingPopup(RaidTicket, ChargeApOpenType.NotEnough);
        Assert.Contains(LocalText.GetString("Sys_Msg_Use_Bag_First"), Player.Texts());
        foreach (var (currency, answer) in new[] { (HonourKey, "Sys_Msg_Require_Currency"), (Invitation, "Sys_Msg_Use_Bag_First") })
        {
            toasts.ShowLack(currency);
            Assert.Contains(LocalText.GetString(answer), Player.Texts());
        }

        _game.Until(() => energy.ApCount == before + 30);
        ExpectTheServersView();
    }

    [Fact]
    public void An_advert_gives_its_reward_once_and_one_that_is_left_gives_none()
    {
        _game.Arrive();
        var popups = _game.OpenStage();
        var adverts = Data.AdSee;
        List<RewardItem> seen = [];
        Data.RewardsReceived += seen.AddRange;
        _game.Ask(adverts.RequestAddSeeInfoAsync);
        int left = adverts.GetAddSee(AdSeeType.Board)!.RemainCount;

        Watch("Platform_Advert_Leave");
        Assert.False(adverts.IsAdShow(AdSeeType.Board));
        _game.Until(() => adverts.IsAdShow(AdSeeType.Board));
        Assert.Empty(seen);

        Watch("Platform_Advert_Collect");
        _game.Until(() => seen.Count > 0);
        _game.Until(() => popups.IsOpenPopup(PopupId.CommonReward));
        Assert.Equal((left - 1, false), (adverts.GetAddSee(AdSeeType.Board)!.RemainCount, adverts.IsAdShow(AdSeeType.Board)));
        ExpectTheServersView();
        adverts.SetCoolTime(AdSeeType.Board, 0);
        _game.Until(() => adverts.IsAdShow(AdSeeType.Board));

        // The next start finds a pause from when the computer's date was a month ahead.
        adverts.SetCoolTime(AdSeeType.Board, Util.GetCurrentTimeStamp() + (30 * 24 * 3600));
        var later = new AdSeeDataManager();
        _game.Ask(later.RequestAddSeeInfoAsync);
        Assert.True(later.IsAdShow(AdSeeType.Board));

        void Watch(string key)
        {
            adverts.ShowAd();
            _game.Until(() => TouchDispatcher.ForeignWindow != null);
            var keys = new List<Button>();
            TouchDispatcher.ForeignWindow!.GetAllInChildren(keys);
            _game.Tap(keys.Find(button => button.Text == key)!);
        }
    }

    private void Win(int stage)
    {
        var won = _game.Win(stage);
        Apply(null, won.ClearAcquires);
        Apply(null, won.LevelUpAcquires);
        _game.Ask(done => Data.GameMode.SetGameMode(GameMode.Campaign, done));
        Data.Campaign.UpdateCampaignStage(_game.Ask<StageResponse>(Network.Campaign.GetCurrentClearedStageAsync).CurrentClearedStage!);
    }

    private static void Apply(List<RewardItem>? consumes, List<RewardItem>? acquires)
    {
        Data.Inventory.UpdateReward(InventoryUpdateType.Consume, consumes ?? []);
        Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, acquires ?? []);
    }

    private void ExpectTheServersView()
    {
        string[] differences = [];
        _game.Until(
            () =>
            {
                _game.Arrange(player => differences = Holdings.Differences(player));
                return differences.Length == 0;
            },
            () => string.Join('\n', differences));
    }
}
