/*
 * Builds still pictures of a battle from the game's own views, without a battle running behind
 * them. Prepare lays out the canvases with the environment, the board guide and the hero cards,
 * and Fill adds monsters and a turn limit. Each entry of All starts from one of these two and lays
 * its own views over it. Find, Create and Card are how the examples reach views, and they count on
 * the layout and the cards being there already.
 */
using System.Numerics;
using Game.Battle.Effects;
using Game.Battle.Hud;
using Game.Data;
using Game.Services.Texts;
using Game.Shell;
using QvApiModels.Member;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <summary>What one sees of a battle, with heroes and monsters of the tables and nobody who fights.</summary>
internal static class BattleExamples
{
    private const int Health = 1200;
    private const int BossHealth = 40000;
    private const float BoardWidth = 686;
    private const int BoardColumns = 7;
    /// <summary>
    /// Matched as text with the monsters' ColorType. Fill takes one colour per place, so the
    /// formation may not have more places than there are colours.
    /// </summary>
    private static readonly string[] Colors = ["Red", "Yellow", "Green", "Blue", "Purple"];

    /// <summary>
    /// The boss and the duel start from Prepare, because they put their own units on the field
    /// where Fill would put monsters.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<GameService>> All { get; } = new Dictionary<string, Action<GameService>>
    {
        ["Battle"] = static game => Fill(game),
        ["BattleBoss"] = static game => ShowBoss(Prepare(game)),
        ["BattleDuel"] = static game => ShowDuel(game, Prepare(game)),
        ["BattleTower"] = static game => ShowTower(Fill(game)),
        ["BattleIsland"] = static game => ShowIsland(game, Fill(game)),
        ["BattleChoice"] = static game => ShowChoice(Fill(game)),
        ["BattleBoost"] = static game => ShowBoost(game, Fill(game)),
        ["BattleBlows"] = static game => ShowBlows(Fill(game)),
        ["BattleStatus"] = static game => ShowStatus(game, Fill(game)),
        ["BattleSkill"] = static game => ShowSkill(Fill(game)),
        ["BattleCombo"] = static game => ShowCombo(Fill(game)),
    };

    /// <summary>
    /// The atlases are loaded before the layout is created, and the cards come last, since
    /// AddHeroes looks for the card view inside these canvases.
    /// </summary>
    private static UICanvas Prepare(GameService game)
    {
        game.AtlasService.LoadIngameAtlas();
        game.AtlasService.LoadIngameItemBlockAtlas();
        var canvases = LayoutLibrary.Load("Showings/Interface/Battle").Create(game.SceneController.GetCurScene()!.GetPageView()!.GameObject).GetInChildren<UICanvas>()!;
        Find<FieldEnvironment>(canvases).SetTileMaptextures("field_meadow_near", "field_meadow_far");
        var guide = Find<BoardGuideLine>(canvases);
        guide.Set(1, guide.Transform.Position, BoardWidth, BoardColumns);
        AddHeroes(game, canvases);
        return canvases;
    }

    private static UICanvas Fill(GameService game)
    {
        var canvases = Prepare(game);
        var places = game.MetaTableManager.UnitFormationCustomRepository.Get(501).UnitVolumes;
        for (int i = 0; i < places.Length; i++)
        {
            // Place i takes the monster at index i within its colour: the first red, the second
            // yellow, the third green. A colour with too few rows makes ElementAt throw.
            var monster = game.MetaTableManager.MonsterRepository.GetValues().Where(row => $"{row.ColorType}" == Colors[i]).ElementAt(i);
            Add<UIFieldMonster>(canvases, monster.Id, monster.ColorType, places[i], i + 1, Health);
        }

        Create<UILimitView>(canvases, CanvasLayer.HUD).ShowLeftTurn(12);
        return canvases;
    }

    private static void AddHeroes(GameService game, UICanvas canvases)
    {
        var cards = Find<IngameCardView>(canvases);
        // Rows that share a ResourceId count as one hero, so the five cards differ. ShowDuel skips
        // the same five to find its opponents.
        var heroes = game.MetaTableManager.UnitRepository.GetValues().DistinctBy(static row => row.ResourceId).Take(5).ToArray();
        for (int i = 0; i < heroes.Length; i++)
        {
            var card = cards.CreateSlot();
            // Health falls from card to card: 1200, 1040, 880, 720, 560.
            card.Initialize(1000 + i, heroes[i].Id, true, Health - (i * 160), Health, false, 0);
            // Mana rises by a quarter per card and reaches 1 on the card at index 3, the one whose
            // skill ShowSkill uses.
            card.InitMp((i + 1) / 4f);
        }

        // Card counts the cards that exist, so these two calls have to follow the loop.
        Card(canvases, 2).ShowStatusEffect(AnyEffect(game, 0), 3);
        Card(canvases, 1).SetSp(0.8f, 60, 100);
    }

    /// <summary>
    /// Places one unit at the middle of its volume. The turn also varies the look: every second
    /// unit gets the flag, and health drops by an eighth per turn, so of 1200 the first unit has
    /// 1050 and the fifth 450.
    /// </summary>
    private static T Add<T>(UICanvas canvases, int id, ColorType color, QvValues.Rect volume, int turn, long health) where T : UIFieldUnit
    {
        var view = Create<T>(canvases, CanvasLayer.FieldUnit);
        var middle = new Vector2(volume.X + (volume.Width / 2), volume.Y + (volume.Height / 2));
        view.Transform.Position = Find<FieldEnvironment>(canvases).GetCoordTransform(middle.X, middle.Y);
        // The unit's id comes from the middle's X, so two places with the same whole X would share
        // one.
        view.Initialize(4000 + (int)middle.X, id, color, turn, turn % 2 == 0, health - (health * turn / 8), health, new Vector2(volume.Width, volume.Height), 0);
        // The drawing order follows the middle's Y, cut to a whole number.
        view.SetOrder((int)middle.Y);
        view.InitMp(0.5f);
        view.StartRoutine(view.Spawn());
        return view;
    }

    private static void ShowBoss(UICanvas canvases)
    {
        // Whole division takes any SpineId from 1510 to 1519; First throws if the table has none.
        var boss = GameService.Instance.MetaTableManager.MonsterRepository.GetValues().First(static row => row.SpineId / 10 == 151);
        var place = GameService.Instance.MetaTableManager.UnitFormationCustomRepository.Get(103).UnitVolumes[0];
        var view = Add<UIFieldMonsterBoss>(canvases, boss.Id, boss.ColorType, place, 1, BossHealth);
        var light = canvases.GameObject.GetInChildren<UIShowBossSpotLight>()!;
        light.ShowBossDrama(view);
        Create<UILimitView>(canvases, CanvasLayer.HUD).ShowLeftTime(9);
        Create<UILimitCounter>(canvases, CanvasLayer.Counter).Play(0.1f);
    }

    private static void ShowDuel(GameService game, UICanvas canvases)
    {
        // The opponents stand in the same formation as the monsters of Fill. If the table runs
        // short of heroes, the last places stay empty.
        var places = game.MetaTableManager.UnitFormationCustomRepository.Get(501).UnitVolumes;
        var heroes = game.MetaTableManager.UnitRepository.GetValues().DistinctBy(static row => row.ResourceId).Skip(5).Take(places.Length).ToArray();
        for (int i = 0; i < heroes.Length; i++) Add<UIFieldHero>(canvases, heroes[i].Id, heroes[i].ColorType, places[i], i + 1, Health);
        var contest = game.DataManager.TopHonor;
        // Names, portraits, powers and the game mode are all in the data before the league view is
        // created below.
        contest.TournamentCurrentOpponent = new TournamentOpponentDeck(new() { Nickname = "Marquis Muffin", ThumbnailMetaId = 2, FrameId = 2 }, null, null, null);
        (contest.OpponentIngamePower, contest.MyIngamePower) = (51870, 48210);
        game.DataManager.User.User = new User { Nickname = "Captain Juno" };
        game.DataManager.User.SetProfile(new Profile { Insignia = new Insignia { ThumbnailMetaId = 1, FrameMetaId = 1 } });
        game.DataManager.GameMode.SetGameMode(GameMode.TopHonorTournament);

        // Where nothing is at stake there is no banner, and on this stage nothing is.
        game.TestMode = false;
        Create<IngameLeagueView>(canvases, CanvasLayer.HUD);
        // One frame passes while TestMode is off, so that the new view starts under that setting;
        // afterwards the mode is put back.
        FrameLoop.Step();
        game.TestMode = true;
    }

    private static void ShowTower(UICanvas canvases)
    {
        var stars = Create<UIAchieveStar>(canvases, CanvasLayer.HUD);
        (string Condition, int Number)[] conditions = [("Death", 2), ("Turn", 16), ("Star", 0)];
        // The keys complete the names of the texts, as in "Tower_Conditions_Victory_Death_Ingame".
        // Two stars are lit and the third is left dark, so both states are seen.
        for (int i = 0; i < conditions.Length; i++)
        {
            stars.SetLabel(i, LocalText.GetString($"Tower_Conditions_Victory_{conditions[i].Condition}_Ingame"));
            stars.SetNumber(i, conditions[i].Number);
            stars.SetStarOn(i, i < 2);
        }

        var damage = Create<UITotalDamage>(canvases, CanvasLayer.HUD);
        damage.Init();
        damage.Set(1234567);
    }

    private static void ShowIsland(GameService game, UICanvas canvases)
    {
        // The five cards cover the range: curse steps 0, 1, 2, 0, 1 and turns left from -2 to 2.
        for (int i = 0; i < 5; i++)
        {
            var marks = Card(canvases, i).CreateCircusUI();
            marks.UpdateCurseStepUI(i % 3);
            marks.UpdateLeftTurnUI(i - 2, game.AtlasService.GetSprItemBlock("itemblock_skyisland_clown_green"));
        }

        var madness = Create<UIClownMadnessGauge>(canvases, CanvasLayer.CardUnitFront);
        madness.SetText("28");
        madness.SetValue(0.56f);
    }

    private static void ShowChoice(UICanvas canvases)
    {
        // A frame passes first, because the marks copy each unit's CenterPos just once and do not
        // follow it afterwards.
        FrameLoop.Step();
        canvases.SetEnableCanvas(CanvasLayer.UpperCover, true);
        var units = new List<UIUnitView>();
        canvases.GameObject.GetAllInChildren(units);
        foreach (var unit in units)
        {
            var mark = Create<UISelectTargetFx>(canvases, CanvasLayer.Tooltip);
            // The last argument tells a hero's card from a unit on the field.
            mark.SetInfo(UseFunctionCategory.Skill, 1, unit.UId, unit is UICardUnit);
            mark.Transform.Position = unit.CenterPos;
        }
    }

    private static void ShowBoost(GameService game, UICanvas canvases) =>
        Create<UISelectBoost>(canvases, CanvasLayer.Tooltip).Set(game.MetaTableManager.BoostRepository.GetValues()[1].Id, FunctionTarget.OwnSelected, 5);

    /// <summary>Over and over: blows, notices, a death and a return.</summary>
    private static void ShowBlows(UICanvas canvases) => canvases.StartRoutine(Blows(GameService.Instance, canvases));

    /// <summary>
    /// Runs without end on the units found at the start. Each round strikes them 0.3 seconds apart,
    /// then lets the last and the first die and return, so all are there again for the next round.
    /// The list must not be empty, or the first and last cannot be taken.
    /// </summary>
    private static System.Collections.IEnumerator Blows(GameService game, UICanvas canvases)
    {
        var units = new List<UIUnitView>();
        canvases.GameObject.GetAllInChildren(units);
        for (int round = 0; ; round++)
        {
            foreach (var unit in units)
            {
                yield return Wait.Seconds(0.3f);
                unit.Negative();
                unit.AddHp(-Health / 4, Health / 2, Health, 0, 0, 0);
                unit.AddMp(0.1f);
                // The remainder goes through the first four rows of the effect table, one per
                // round.
                unit.ShowStatusEffect(AnyEffect(game, round % 4), 2);
            }

            yield return units[^1].Dead(null!);
            yield return units[0].Dead(null!);
            yield return Wait.Seconds(1);
            units[^1].Revive(Health, Health, Health, 0, 100);
            units[0].Revive(Health, Health, Health, 100, 100);
        }
    }

    /// <summary>All that lasts on units, five at a time.</summary>
    private static void ShowStatus(GameService game, UICanvas canvases)
    {
        const int Each = 5;
        var fx = new IngameFx(canvases);
        var units = new List<UIUnitView>();
        canvases.GameObject.GetAllInChildren(units);
        var tables = game.MetaTableManager;
        // Effects with the same FunctionSet are taken once, which leaves one id for each set that
        // lasts.
        int[] lasting =
        [
            .. tables.StatusEffectRepository.GetValues().Where(static row => row.ApplyType == StatusEffectApplyType.Maintain)
                .DistinctBy(static row => row.FunctionSet).Select(static row => row.Id),
        ];
        for (int i = 0; i < units.Count * Each; i++)
        {
            // Neighbours in the table are alike, and seldom come together.
            int id = lasting[i * 8 % lasting.Length];
            // Whole division gives five effects in a row to one unit. With 30 lasting effects, the
            // first unit gets those at 0, 8, 16, 24 and 2.
            var view = units[i / Each];
            foreach (var function in tables.StatusEffectCustomRepository.Get(id).Functions)
            {
                // A function without an effect path has nothing to show and is passed over; for
                // the others, the template of every moment is attached at once.
                if (function.GetFxPath(0) is not { } path) continue;
                foreach (var (_, data) in LayoutLibrary.Load(path).Template.Get<FxFunction>()!.Moments) fx.Attach(data.FxTemplate!, view, id, view.UId);
            }
        }
    }

    private static void ShowSkill(UICanvas canvases)
    {
        // The fourth card, which AddHeroes gave full mana. The routine runs on the card itself,
        // with an empty list as its last argument.
        var card = Card(canvases, 3);
        card.StartRoutine(card.UseSkill(Game.Battle.Units.ActiveSkillType.Mana, []));
    }

    private static void ShowCombo(UICanvas canvases)
    {
        var notice = Create<UIComboNotice>(canvases, CanvasLayer.HUD);
        notice.TestShowCombo(5);
        // The closing call comes three seconds later and is timed by the notice itself.
        notice.CallLater(3, notice.TestLast);
    }

    /// <summary>
    /// Collects the cards anew on each call, so the place is their order in the canvases at that
    /// moment; a place beyond the last card throws.
    /// </summary>
    private static UICardUnit Card(UICanvas canvases, int place)
    {
        var cards = new List<UICardUnit>();
        canvases.GameObject.GetAllInChildren(cards);
        return cards[place];
    }

    /// <summary>
    /// The place is a row's position in the table, not an effect's id.
    /// </summary>
    private static int AnyEffect(GameService game, int place) => game.MetaTableManager.StatusEffectRepository.GetValues()[place].Id;

    /// <summary>
    /// The exclamation mark only quiets the compiler: a view that the layout lacks comes back as
    /// null and fails where it is used.
    /// </summary>
    private static T Find<T>(UICanvas canvases) where T : Component => canvases.GameObject.GetInChildren<T>()!;

    /// <summary>
    /// The type's name is also the layout's name, so UILimitView loads "UI/Ingame/UILimitView".
    /// Renaming such a class without its layout breaks this lookup.
    /// </summary>
    private static T Create<T>(UICanvas canvases, CanvasLayer layer) where T : Component =>
        LayoutLibrary.Load("UI/Ingame/" + typeof(T).Name).Create<T>(canvases[layer].GameObject);
}
