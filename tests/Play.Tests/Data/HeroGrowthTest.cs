using Game.Data;
using Game.Features.Bag;
using Game.Features.Helpers;
using Game.Features.Heroes;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using LocalServer.Inventory;
using QvApiModels.Common;
using QvApiModels.Hero;
using QvApiModels.Inventory.Private;
using QvCore.Logics;
using QvEngine.Input;
using Showings.Interface;
using Tests.Shared.Play;

namespace Play.Tests.Data;

/// <summary>A hero is raised by taps, and what the player sees is what the server has.</summary>
[Collection(nameof(SignedInGame))]
public sealed class HeroGrowthTest : IDisposable
{
    /// <summary>After so many stages heroes can do everything.</summary>
    private const int OpeningStages = 19;

    private const int FirstStage = 2000001;
    private const int Experience = 9100001, Soul = 9100003;
    private static readonly int[] Ores = [9100021, 9100022, 9100023];

    private readonly SignedInGame _game = new();

    private static HeroDetailContent Detail => ContentBase.OfScene<HeroDetailContent>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_hero_grows_in_every_way_and_each_step_costs_what_the_server_took()
    {
        foreach (int money in (int[])[InventoryDataManager.GoldId, Experience, Soul, .. Ores]) _game.GiveCurrency(money, 1_000_000);
        foreach (var item in GameService.Instance.MetaTableManager.ItemRepository.ItemDatas.Where(static item => item.Category is QvMetaTable.Defines.ItemCategory.SkillBook or QvMetaTable.Defines.ItemCategory.SoulStone))
            _game.Give(item.Id, 500);
        _game.Arrive();
        for (int stage = FirstStage; stage < FirstStage + OpeningStages; stage++) _game.Win(stage);
        _game.Arrive();
        _game.OpenStage();

        _ = ContentBase.OfScene<HeroesContent>().OnStartContentAsync();
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is HeroesPage { IsOpened: true });
        _game.Until(static () => ScreenSearch.Find($"{SignedInGame.Data.Hero.GetHeroInventoryUnits().Count}/...", out _) != null);
        _game.Tap("HeroListItemLarge");
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is HeroDetailPage { IsOpened: true });

        // Whoever was looked at last in full size is the one who grows.
        int first = Detail.Unit.Id;
        _game.Tap("_btnIllust");
        _game.Tap("_btnRight");
        _game.Tap("_btnBack");
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is HeroDetailPage { IsOpened: true });
        Assert.NotEqual(first, Detail.Unit.Id);
        Assert.Contains(Game.Services.Texts.LocalText.GetString(Detail.Unit.StrName), Player.Texts());
        _game.Tap("Before");
        Assert.Equal(first, Detail.Unit.Id);

        // A second tap is answered while the first words still stand there.
        string words = Say();
        Assert.NotEqual(words, Say());

        Grow(static hero => hero.Level, "LevelUp");
        Grow(static hero => hero.Level, "ChooseLevel", "MaxLevel", "LevelUp");
        Assert.Equal(Detail.MaxLevel, Detail.HeroLevel);

        // Whoever looks elsewhere for what is lacking comes back to the promotion.
        _game.Tap("Promote");
        _game.Tap("_btnIllust");
        _game.Tap("_btnBack");
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is HeroDetailPage { IsOpened: true });
        Grow(static hero => hero.PromoteCount, "PromoteNow");
        _game.Tap("HeroCardOk");
        _game.Tap("PromotedOk");
        Grow(static hero => hero.Level, "HeroTab", "LevelUp");                                  // from below the board of the next promotion
        Grow(static hero => hero.SkillLevels!.Sum(), "SkillTab", "Train");
        Grow(static hero => hero.EquipLevels![0], "GearTab", "UpgradeGear", "UpgradeNow");

        // A belt adds a share, and still says how much that is.
        _game.Until(static () => GameService.Instance.PopupManager.IsOpenPopup(Game.Ui.Popups.PopupId.HeroEquipResult));
        GameService.Instance.PopupManager.CloseAll();
        Grow(static hero => hero.EquipLevels![2], "_equipSlots#3", "UpgradeGear", "UpgradeNow");
        Assert.True(Detail.GetStatValueEquipPlus(QvMetaTable.Defines.StatType.Hp, 2) > 0);
    }

    [Fact]
    public void Whoever_has_all_stars_awakens_in_new_clothes()
    {
        var tables = GameService.Instance.MetaTableManager.MetaTableService;
        var unit = tables.UnitRepository.GetValues().First(static unit => unit.CanAwaken);
        _game.Arrange(player =>
        {
            player.State<LocalServer.Campaign.CampaignState>().ClearedStageId = FirstStage + OpeningStages;
            player.Grant(TransactionReason.Test, [Goods.Hero(unit.Id), .. Logics.Growth.GetAwakenPrice(tables, unit)!.Select(static price => Goods.Of(price))]);
            player.Heroes.FindByUnit(unit.Id)!.PromoteCount = tables.HeroRepository.MaxPromoteCount((int)unit.BirthGrade);
        });
        _game.Arrive();
        _game.OpenStage();
        _ = ContentBase.OfScene<HeroesContent>().OnStartContentAsync();
        _game.Tap("HeroListItemLarge");
        Grow(static hero => hero.IsAwaken ? 1 : 0, "Awaken", "AwakenNow", "_btnConfirm");
        Assert.Equal(unit.AwakenCostumeId, SignedInGame.Data.Hero.GetHeroInventoryUnit(Detail.Row.Id)!.CostumeMetaId);
    }

    [Fact]
    public void Helpers_have_a_list_beside_the_heroes_and_can_be_looked_at()
    {
        _game.Arrange(static player => player.Grant(TransactionReason.Test, Goods.Helper(1)));
        _game.Arrive();
        _game.OpenStage();
        _ = ContentBase.OfScene<HeroesContent>().OnStartContentAsync();
        _game.Tap("HelpersTab");
        _game.Tap("HelperListItem");
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is HelperDetailPage { IsOpened: true });
    }

    [Fact]
    public void Full_gear_is_unleashed_and_its_passive_can_be_drawn_again()
    {
        const int PassiveStone = 9100024;
        foreach (int money in (int[])[InventoryDataManager.GoldId, PassiveStone, .. Ores]) _game.GiveCurrency(money, 10_000_000);
        _game.Arrive();
        for (int stage = FirstStage; stage < FirstStage + OpeningStages; stage++) _game.Win(stage);
        var network = GameService.Instance.NetworkHandler.Hero;
        var strongest = SignedInGame.Data.Hero.GetHighestPowers(1).Powers.Keys.Single();
        for (int level = 0; level < 10; level++) _game.Ask<EquipLevelupResponse>(done => network.EquipLevelupAsync(strongest, EquipPosition.Weapon, done!, null));
        _game.Arrive();
        _game.OpenStage();
        _ = ContentBase.OfScene<HeroesContent>().OnStartContentAsync();
        _game.Tap("HeroListItemLarge");
        _game.Until(static () => GameService.Instance.PageManager.CurrentPage is HeroDetailPage { IsOpened: true });
        Assert.Equal(strongest, Detail.Row.Id);

        _game.Tap("GearTab");
        _game.Tap("UpgradeGear");
        _game.Tap("UpgradeNow");
        _game.Tap("_btnConfirm");
        _game.Until(() => Weapon().PassiveSkillId > 0);
        Assert.Equal(11, Weapon().ReinforceCount);
        _game.Until(static () => GameService.Instance.PopupManager.IsOpenPopup(Game.Ui.Popups.PopupId.HeroEquipResult));
        GameService.Instance.PopupManager.CloseAll();

        int passive = Weapon().PassiveSkillId;
        _game.Tap("_item");
        _game.Tap("ChangePassive");
        _game.Tap("DrawPassive");
        _game.Tap("_btnConfirm");
        _game.Tap("TurnCard");

        // Whoever's game ends now finds the card again hours later: it is paid for.
        GameService.Instance.PopupManager.CloseAll();
        _game.Clock.Ahead += TimeSpan.FromHours(12);
        _game.Tap("_item");
        _game.Tap("ChangePassive");
        _game.Tap("TurnCard");
        _game.Tap("TakeNew");
        _game.Tap("KeepThis");

        // Once the time is up nothing is asked any more.
        ContentBase.OfScene<HeroEquipPassiveContent>().OnTimeOutDonePop();
        Assert.False(GameService.Instance.PopupManager.IsOpenPopup(Game.Ui.Popups.PopupId.CommonMessageConfirmCancel));
        _game.Tap("_btnConfirm");
        Assert.False(GameService.Instance.PopupManager.IsOpenPopup(Game.Ui.Popups.PopupId.HeroEquipPassiveChangeResult));

        GameService.Instance.PopupManager.CloseAll();
        _game.Tap("_item");
        _game.Tap("ChangePassive");
        _game.Tap("TurnCard");
        _game.Tap("TakeNew");
        _game.Tap("KeepThis");
        _game.Tap("_btnConfirm");
        _game.Until(() => Weapon().PassiveSkillId != passive);
        Assert.Equal(_game.Ask<SlotResponse>(done => network.GetAsync(strongest, done)).Hero!.PassiveSkillIds![0], Weapon().PassiveSkillId);

        static Game.Ui.Rows.Heroes.EquipListItem.EquipListItemData Weapon() => Detail.Row.EquipListItemDatas[0];
    }

    /// <summary>The games of an earlier version know such gear.</summary>
    [Fact]
    public void Gear_past_its_release_without_a_passive_skill_gains_one_and_shows_it()
    {
        foreach (int money in (int[])[InventoryDataManager.GoldId, .. Ores]) _game.GiveCurrency(money, 1_000_000);
        _game.Arrive();
        for (int stage = FirstStage; stage < FirstStage + OpeningStages; stage++) _game.Win(stage);
        _game.Arrange(static player => player.Heroes.All.ToList().ForEach(static hero => hero.EquipLevels![0] = 12));
        _game.Arrive();
        _game.OpenStage();
        _ = ContentBase.OfScene<HeroesContent>().OnStartContentAsync();
        _game.Tap("HeroListItemLarge");
        _game.Tap("GearTab");
        _game.Tap("UpgradeGear");
        _game.Tap("UpgradeNow");
        _game.Until(static () => Detail.Row.EquipListItemDatas[0].PassiveSkillId is > 0 and var passive && Player.Texts().Contains(UIUtils.GetEquipPassiveString(passive)));
    }

    [Fact]
    public void A_hero_starts_afresh_and_gets_back_what_the_page_promised()
    {
        const int Diamonds = 9100019;
        _game.GiveCurrency(Experience, 1_000_000);
        _game.GiveCurrency(Diamonds, 100);
        _game.Arrive();
        _game.OpenStage();
        var hero = SignedInGame.Data.Hero.GetHeroInventoryUnits()[0];
        hero.Level = _game.Ask<LevelupResponse>(done => GameService.Instance.NetworkHandler.Hero.LevelupAsync(hero.Id, 4, done!, null)).NewLevel;
        _game.Arrive();
        _game.Until(TotalPowerIsTheServers);

        var resets = ContentBase.OfScene<InitializationHeroContent>();
        _ = resets.OnStartContentAsync();
        _game.Tap("ResetHeroListItem");
        var promised = resets.GetReset(resets.Selected!.HeroData)!;
        long[] before = [.. promised.Refund.Select(static price => SignedInGame.Data.Inventory.GetAmount(price.Type, price.Id))];
        _game.Tap("ResetNow");
        _game.Until(static () => GameService.Instance.PopupManager.IsOpenPopup(Game.Ui.Popups.PopupId.InitializationHero));
        _game.Tap("InitializationHeroConfirmPopup/ResetNow");
        _game.Until(static () => GameService.Instance.PopupManager.IsOpenPopup(Game.Ui.Popups.PopupId.CommonReward));

        Assert.Empty(resets.HeroListItemDatas);
        Assert.Equal(1, SignedInGame.Data.Hero.GetHeroInventoryUnit(hero.Id)!.Level);
        Assert.Equal(promised.Refund.Select((price, i) => before[i] + price.Amount), promised.Refund.Select(static price => SignedInGame.Data.Inventory.GetAmount(price.Type, price.Id)));
        _game.Until(TotalPowerIsTheServers);

        bool TotalPowerIsTheServers()
        {
            int power = 0;
            _game.Arrange(player => power = player.Heroes.Power);
            return SignedInGame.Data.User.HeroTotalPower == power;
        }
    }

    [Fact]
    public void Who_joins_while_the_player_is_away_to_meet_them_is_one_of_the_players_own_on_the_way_back()
    {
        _game.Arrive();
        _game.OpenStage();
        var (pages, heroes) = (GameService.Instance.PageManager, ContentBase.OfScene<HeroesContent>());
        _ = heroes.OnStartContentAsync();
        _game.Until(() => pages.CurrentPage is HeroesPage { IsOpened: true });
        int known = heroes.HeroCount;
        _ = heroes.ShowHeroDetail(heroes.HeroDatas.Count - 1);
        _game.Until(() => pages.CurrentPage is HeroDetailPage { IsOpened: true });
        int stranger = Detail.Unit.Id;
        Assert.False(Detail.IsAcquiredHero);

        PageExamples.All[PageId.Inventory](GameService.Instance);
        _game.Until(() => pages.CurrentPage is InventoryPage { IsOpened: true });
        List<RewardItem> got = [];
        _game.Arrange(player => got = player.Grant(TransactionReason.Test, Goods.Hero(stranger)).All);
        SignedInGame.Data.Inventory.UpdateReward(InventoryUpdateType.Acquires, got);

        pages.CurrentPage!.Close();
        Assert.Equal((stranger, true), (Detail.Unit.Id, Detail.IsAcquiredHero));
        pages.CurrentPage.Close();
        Assert.Equal((known + 1, stranger), (heroes.HeroCount, heroes.HeroDatas[0].ListItemData.UnitData!.Id));
    }

    /// <summary>Taps the hero, and reads what they say to it.</summary>
    private string Say()
    {
        int frames = 30;
        var lines = GameService.Instance.MetaTableManager.UnitScriptGroupRepository.Get(Detail.Unit.UnitDialogScriptId)!.UnitInfoPage.OfType<string>().Select(Game.Services.Texts.LocalText.GetScriptString);
        _game.Tap("_btnFigure");
        _game.Until(() => frames-- == 0);
        return Assert.Single(lines, static line => Player.Texts().Contains(line));
    }

    /// <summary>Taps until the hero has changed at the server, and compares what the game knows with that.</summary>
    private void Grow(Func<HeroInventoryUnit, int> value, params string[] taps)
    {
        long slot = Detail.Row.Id;
        int before = value(SignedInGame.Data.Hero.GetHeroInventoryUnit(slot)!);
        foreach (string tap in taps) _game.Tap(tap);
        _game.Until(() => value(SignedInGame.Data.Hero.GetHeroInventoryUnit(slot)!) > before);

        var hero = _game.Ask<SlotResponse>(done => GameService.Instance.NetworkHandler.Hero.GetAsync(slot, done)).Hero!;
        Assert.Equal(value(hero), value(SignedInGame.Data.Hero.GetHeroInventoryUnit(slot)!));
        // After a promotion the game asks for the fates before it counts anew.
        _game.Until(() => hero.BattlePower == Detail.Row.Power);
        foreach (var owned in _game.Ask<QvApiModels.Inventory.CurrencyResponse>(GameService.Instance.NetworkHandler.Inventory.CurrencyListAsync).Currencies!)
            Assert.Equal(owned.Count, SignedInGame.Data.Inventory.GetCurrencyAmount(owned.CurrencyId));
    }
}
