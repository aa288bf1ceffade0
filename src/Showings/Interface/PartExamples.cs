using System.Numerics;
using Game.Battle.Repeat;
using Game.Data;
using Game.Features.Decks;
using Game.Features.Guilds;
using Game.Features.Shops.Pass;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using Game.Ui.Tooltips;
using QvApiModels.Guild;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using LeagueType = QvApiModels.League.LeagueType;

namespace Showings.Interface;

/// <summary>What is neither a page nor a popup, with data like the game's.</summary>
public static class PartExamples
{
    private static readonly int[] Levels = [9, 4, 3];

    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>(BattleExamples.All
        .Concat(BoardExamples.All)
        .Concat(ParadeExamples.All)
        .Concat(PopupExamples.Shelves)
        .Concat(EventExamples.All)
        .Concat(EventPageExamples.All)
        .Concat(PopupExamples.Lanes)
        .Concat(WarExamples.All)
        .Concat(FindWayExamples.All))
    {
        ["Widgets"] = static game => LayoutLibrary.Load("Showings/Interface/Widgets").Create(game.SceneController.GetCurScene()!.GetPageView()!.GameObject),
        ["ResultLost"] = static game => PopupExamples.ShowDefeat(game.PopupManager),
        ["ResultFloor"] = static game => PopupExamples.ShowFloor(game.PopupManager),
        ["LeagueUp"] = static _ => PageExamples.Enter(ExamplePlayer.League(LeagueType.SILVER, 3, 1, isLastDay: true)),
        ["LeagueTriesGone"] = static _ => PageExamples.Enter(ExamplePlayer.League(LeagueType.SILVER, 1, 0, isLastDay: true)),
        ["LeagueMaster"] = static _ => PageExamples.Enter(ExamplePlayer.League(LeagueType.MASTER, 2, 2)),
        ["LeagueChampion"] = static _ => PageExamples.Enter(ExamplePlayer.League(LeagueType.MASTER, 4, 0)),
        ["ArenaUp"] = static _ => PageExamples.Finish(ExamplePlayer.EnterArena(ExamplePlayer.League(LeagueType.SILVER, 3, 1, isLastDay: true)).OnStartContentAsync()),
        ["HonourCheer"] = static _ => PageExamples.EnterBetting(false),
        ["HonourWatch"] = static _ => PageExamples.EnterHonour(false),
        ["LeagueRest"] = static _ => PageExamples.Enter(ExamplePlayer.League(LeagueType.GOLD, 2, 3, isRest: true)),
        ["NewFrames"] = static game =>
        {
            // The player wears the first of them.
            foreach (var frame in game.MetaTableManager.UserFrameRepository.GetValues().Skip(2).Take(2))
                game.DataManager.User.AddProfileNewItem(UserDataManager.NewItemType.UserFrame, frame.ItemId);
            game.DataManager.Badge.SetData(BadgeDataManager.Category.UserInfo);
            PageExamples.All[PageId.UserMarkInfo](game);
            PageExamples.Tap("User_Insignia_Select_Frame");
        },
        ["PassSteps"] = static game =>
        {
            game.DataManager.Mission.SetSeaonPassActive();
            var pass = ContentBase.OfScene<SeasonPassContent>();
            pass.OnStartContent();
            pass.SelectTab(SeasonPassContent.SeasonPassTabType.Reward);
        },
        ["GuildPuzzle"] = static game =>
        {
            PageExamples.All[PageId.Guild](game);
            var puzzle = ContentBase.OfScene<GuildAttendanceContent>();
            puzzle.Page = (GuildPage)game.PageManager.CurrentPage!;
            puzzle.Open(new AttendanceSeedResponse { Seed = 1, RemainCount = 20 });
        },
        ["RaidOver"] = static _ => PageExamples.Finish(ExamplePlayer.FillRaid(isOver: true).OpenPageAsync()),
        ["RaidMissed"] = static _ => PageExamples.Finish(ExamplePlayer.FillRaid(isOver: true, hasFought: false).OpenPageAsync()),
        ["RaidTroop"] = static _ =>
        {
            PageExamples.Finish(ExamplePlayer.FillRaid().OpenPageAsync());
            PageExamples.Finish(ContentBase.OfScene<DeckSetupContent>().OnStartContentAsync());
        },
        ["RepeatBar"] = static game => game.PopupManager.OpenPopup(PopupId.IngameRepeatBattle, static popup =>
        {
            var bar = (IngameRepeatBattlePopup)popup;
            bar.StartRepeatBattle(new RepeatGameMode(GameMode.Challenge_Tower) { RequestCount = 12 });
            bar.UpdateCount(3);
            bar.OnStartIngame();
        }),
        ["TavernComing"] = static game => PopupExamples.ShowComing(game),
        ["TavernLegendCall"] = static game => _ = PopupExamples.WatchLegends(game.PopupManager),
        ["TavernGuest"] = static game => PopupExamples.ShowGuest(game.PopupManager),
        ["TavernLegends"] = static game => PopupExamples.ShowLegends(game.PopupManager),
        ["Toast"] = static game => game.ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency"),
        ["Wait"] = static game => game.LoadingNotifyManager.Show(0),
        ["DebugConsole"] = static game =>
        {
            Log.Info("A line of the log.");
            Log.Warning("A warning, which is long enough to need a second line in the console, since it tells what is wrong and what to do about it.");
            Log.Error("Something", new InvalidOperationException("An example of an error."));
            game.SceneController.GetCurScene()!.GetDebugView()!.SetActive(true);
        },
        ["HeroEntrance"] = static game => PageExamples.Finish(game.PopupManager.OpenCommonUnitInfoPopup(game.MetaTableManager.UnitRepository.GetValues()[1], true, true, true)),
        ["HeroUnmet"] = static _ => PageExamples.OpenHero(static hero => !hero.IsAcquiredHero),
        ["HeroCapped"] = static _ => PageExamples.OpenHero(static hero => hero.UnitData!.CanAwaken && hero.Lv == 60),
        ["HeroPromoted"] = static _ =>
        {
            var page = PageExamples.OpenHero(static hero => hero.PromoteCount > 0);
            long[] values = Game.Ui.ContentBase.OfScene<Game.Features.Heroes.HeroDetailContent>().GetStatValues();
            page.OnResHeroUpgrade(0, 1, values, values);
        },
        ["HeroDressed"] = static game =>
        {
            ExamplePlayer.WearCostumes(game);
            PageExamples.OpenHero(static hero => hero.CostumeData?.BgResourceName != null);
        },
        ["HeroAwakened"] = static _ => PageExamples.OpenHero(static hero => hero.IsAwaken).OnAwakenDone(),
        ["TooltipStat"] = static game => game.TooltipManager.ShowNameHeroStatTooltip(StatType.CriDamage),
        ["TooltipName"] = static game => ShowBeside(game, new Vector2(330, 560), tooltips => tooltips.ShowNameTooltip("Jelly", TooltipPivotType.Up)),
        ["TooltipText"] = static game => ShowBeside(game, new Vector2(-330, -600), tooltips => tooltips.ShowNameTitleBodyTooltip(
            "Gold", "Money", "Welcome all over town. Heroes grow on it.", TooltipPivotType.Up, TextAlign.Center, 300)),
        ["TooltipBlockColor"] = static game => ShowBeside(game, Vector2.Zero, static tooltips => tooltips.ShowBlockColor(TooltipPivotType.Up)),
        ["TooltipStage"] = static game => ShowBeside(game, Vector2.Zero, tooltips =>
            tooltips.ShowStageEffectInfo([.. game.MetaTableManager.StageEffectRepository.GetValues().Take(3).Select(static row => row.Id)], TooltipPivotType.Center)),
        ["TooltipHero"] = static game => ShowBeside(game, Vector2.Zero, tooltips => tooltips.ShowUnitInfo(AnyHero(game), TooltipPivotType.Center)),
        ["TooltipMonster"] = static game => ShowBeside(game, Vector2.Zero, tooltips => tooltips.ShowUnitInfo(AnyMonster(game), TooltipPivotType.Center)),
    };

    private static void ShowBeside(GameService game, Vector2 place, Action<TooltipManager> show)
    {
        show(game.TooltipManager);
        game.TooltipManager.SetPosition(place);
    }

    private static UnitInfoData AnyHero(GameService game)
    {
        var hero = game.MetaTableManager.UnitRepository.GetValues().First(static row => row.BirthGrade == BirthGrade.Star5);
        return new UnitInfoData(0, hero.Id, 60, hero.StatId, Levels, Levels, true, 0, null);
    }

    private static MonsterInfoData AnyMonster(GameService game)
    {
        var monster = game.MetaTableManager.MonsterRepository.GetValues().First(static row => row.Passive1 > 0);
        return new MonsterInfoData(0, monster.Id, 20, monster.StatId);
    }
}
