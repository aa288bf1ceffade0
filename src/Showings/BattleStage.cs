using Game.Data;
using Game.Services;
using Game.Shell;
using QvApiModels.Hero;
using QvApiModels.Member;
using QvEngine;
using QvMetaTable.Defines;
using Showings.Interface;
using HelperApi = QvApiModels.Helper.Helper;

namespace Showings;

/// <summary>
/// Battles of every mode without a server: a troop of five colours, strong enough for its stage. Stages and floors follow one another; all others begin
/// anew.
/// </summary>
internal static partial class BattleStage
{
    public const string First = "campaign";

    private const int UsualLevel = 10;

    /// <summary>Heroes who go up the road have so many times the level that it asks for, and have been promoted and armed.</summary>
    private const int Lead = 5, Promotions = 5, Gear = 12;

    private const int Helper = 3;
    private const int TroopSize = 5;

    /// <summary>How the lobby would have prepared each battle.</summary>
    private static readonly Dictionary<string, Action<GameService>> Modes = new()
    {
        [First] = PrepareCampaign,
        ["prologue"] = PreparePrologue,
        ["tower"] = static game => PrepareTower(game, FirstFloor),
        ["towerboss"] = static game => PrepareTower(game, BossFloor),
        ["field"] = PrepareAdventField,
        ["advent"] = PrepareAdventRaid,
        ["raid"] = PrepareGuildRaid,
        ["war"] = PrepareGuildWar,
        ["duel"] = PrepareGuildDuel,
        ["league"] = PrepareLeague,
        ["island"] = static game => PrepareIsland(game, 2300102),
        ["circus"] = static game => PrepareIsland(game, 2300201),
        ["honor"] = PrepareTopHonorLeague,
        ["tournament"] = PrepareTopHonorTournament,
    };

    public static IEnumerable<string> Names => Modes.Keys;

    /// <summary>Besides the modes, each stage of the road is a battle: "4-20".</summary>
    public static bool Has(string mode) => Modes.ContainsKey(mode) || IsStage(mode);

    public static void Open(string mode) => InterfaceStage.Show(game => Enter(game, mode));

    /// <summary>Leads from the stage into a battle.</summary>
    internal static void Enter(GameService game, string mode)
    {
        var stage = IsStage(mode) ? FindStage(game, mode) : null;
        game.DataManager.Hero.OnInitialize();
        game.DataManager.Hero.SetResponse(new ListWithCostumeResponse { Heroes = MakeTroop(game, isRival: false, stage?.WLvMax * Lead ?? UsualLevel) });
        game.DataManager.Helper.SetHelper(new HelperApi { HelperId = Helper, SupplyCounts = [3, 2, 1] });
        game.DataManager.Helper.SetSelectedHelper(Helper);
        game.DataManager.User.User = new User { Nickname = "Captain Juno" };
        if (stage == null) Modes[mode](game);
        else PrepareCampaign(game, stage);
        game.SceneController.OpenScene(SceneId.Ingame);
        while (game.SceneController.IsBusy) FrameLoop.Step();
    }

    /// <summary>One hero of each colour. A rival has others.</summary>
    private static List<HeroInventoryUnitWithCostume> MakeTroop(GameService game, bool isRival, int level = UsualLevel) =>
    [
        .. game.MetaTableManager.UnitRepository.GetValues()
            .Where(static hero => hero is { SpeciesType: not SpeciesType.Player, ColorType: >= ColorType.Red and <= ColorType.Purple })
            .GroupBy(static hero => hero.ColorType)
            .Select((heroes, i) => new HeroInventoryUnitWithCostume
            {
                Id = i + 1 + (isRival ? TroopSize : 0),
                UnitMetaId = heroes.ElementAt(isRival ? 1 : 0).Id,
                Level = level,
                SkillLevels = [1, 1, 1],
                PromoteCount = level > UsualLevel ? Promotions : 0,
                EquipLevels = level > UsualLevel ? [Gear, Gear, Gear] : [0, 0, 0],
                PassiveSkillIds = [0, 0, 0],
            }),
    ];

    private static List<long> Slots(GameService game) => [.. game.DataManager.Hero.GetHeroInventoryUnits().Select(static hero => hero.Id)];

    private static int GetPower(GameService game, bool isRival) => LeagueDataManager.GetPower(MakeTroop(game, isRival), null);

    private static long GetMonsterHp(GameService game, int monsterId, int level)
    {
        var tables = game.MetaTableManager;
        return Util.TotalStat(StatType.Hp, tables.MonsterRepository.GetOrThrow(monsterId).StatId, level, 0, 0, 0, 0, 0);
    }
}
