/*
 * Shows what belongs to single modes: the tower's stars and conditions, the raid's damage and
 * logo, the circus's madness and curses, and the end of time. Simple values go straight on to the
 * view, while cards, gauges and bands are created from layouts on a layer of its canvas. Cards and
 * bands are destroyed after use, but the madness gauge and the curse marks are kept in fields and
 * updated. ShowTimeOver and PlayRaidLogo both end in ShowBand.
 */
using System.Collections;
using System.Globalization;
using Game.Battle.Effects;
using Game.Battle.Units;
using Game.Board.Views;
using Game.Services.Texts;
using QvCore.Puzzle.Common;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Battle.Hud;

/// <content>What only some modes have.</content>
public sealed partial class IngameShow
{
    /// <summary>
    /// How long a band stays before its hide clip starts. BandLeaveSeconds then gives that clip
    /// time to play before the band is destroyed.
    /// </summary>
    private const float BandSeconds = 1.5f;
    private const float BandLeaveSeconds = 0.35f;
    /// <summary>
    /// The whole length including the band, whose 1.5 and 0.35 seconds are taken off again in
    /// ShowTimeOver.
    /// </summary>
    private const float CollapseSeconds = 6;
    private const float CollapseShake = 9;

    /// <summary>With its word.</summary>
    private const float BombSeconds = 2.6f;

    /// <summary>
    /// By the UId of the hero. GetMarks adds an entry at the first curse or clown, and later calls
    /// reuse it.
    /// </summary>
    private readonly Dictionary<long, UIClownCurseMarks> _curseMarks = [];
    private UIClownMadnessGauge? _madness;

    private static bool IsTower => Shell.GameService.Instance.DataManager.GameMode.GameMode == GameMode.Challenge_Tower;

    public override void ShowStar(int place, TowerStar star) => view.ShowStar(place, star);

    public override void ShowTotalDamage(long damage)
    {
        // Zero sets the counter back to its beginning instead of being shown as a sum.
        if (damage == 0) view.TotalDamage.Init();
        else view.TotalDamage.Set(damage);
    }

    public override void ShowTieBreaker(int turn, float rate) => view.SetTieBreaker(turn, rate);

    public override void ShowStageEffect(int id, int turns) => view.StageEffectController.Add(id).SetLeftTurn(turns);

    public override void ActivateStageEffect(int id) => view.StageEffectController.Add(id).Activate(true);

    /// <summary>Floors of the tower begin with a card. Elsewhere the sign is enough, which the deck's page has shown already. Some conditions hang in the air.</summary>
    public override IEnumerator IntroduceStageEffect(StageEffectData row)
    {
        string air = $"Fx/Stage/{row.StageEffectType}";
        // Conditions without such a layout are skipped. MoveToBack puts the new object behind the
        // others of its layer.
        if (LayoutLibrary.Has(air)) LayoutLibrary.Load(air).Create(view.Canvas[CanvasLayer.FieldBackGroundFx].GameObject).MoveToBack();
        if (!IsTower) yield break;
        var card = LayoutLibrary.Load("UI/Ingame/UIChallengeTowerCardEffect").Create<UIChallengeTowerCardEffect>(view.Canvas[CanvasLayer.StageEffect].GameObject);
        // The layer takes touches only while the card is shown. Left on, it could go on catching
        // taps meant for what lies below.
        view.Canvas.SetEnableTouch(CanvasLayer.StageEffect, true);
        yield return card.Show(row);
        view.Canvas.SetEnableTouch(CanvasLayer.StageEffect, false);
        card.GameObject.Destroy();
        // The name appears once the card is gone. A missing one becomes empty, which the view
        // ignores.
        view.SetChallengeTowerMagicName(Shell.GameService.Instance.MetaTableManager.PassiveSkillCustomRepository.Get(row.PassiveSkillId).Data.StrName ?? "");
    }

    /// <summary>A floor caves in for as long as its troop needs to see why. Everywhere else it goes off with a bang.</summary>
    public override IEnumerator ShowTimeOver(StageEffectType type)
    {
        bool isCollapse = IsTower && type == StageEffectType.Collapse;
        string layout = isCollapse ? "Fx/Stage/CollapseTimeOver" : "Fx/Stage/TimeBombTimeOver";
        LayoutLibrary.Load(layout).Create(view.Canvas[CanvasLayer.Tooltip].GameObject);
        if (isCollapse) view.Canvas.Shake(CollapseShake, CollapseSeconds - BandSeconds - BandLeaveSeconds);
        // The band's 1.85 seconds are taken off, so the whole show keeps its length: a collapse
        // waits 4.15 seconds, as long as the shaking, and a bomb 0.75.
        yield return Wait.Seconds((isCollapse ? CollapseSeconds : BombSeconds) - BandSeconds - BandLeaveSeconds);
        yield return ShowBand("UI/Ingame/UITimeOver", "Ingame_Time_Over");
    }

    public override IEnumerator PlayRaidLogo() => ShowBand("UI/Ingame/UIRaidLogo", "Ingame_Raid_Over");

    public override void ShowMadness(int madness)
    {
        if (_madness == null) _madness = LayoutLibrary.Load("UI/Ingame/UIClownMadnessGauge").Create<UIClownMadnessGauge>(view.Canvas[CanvasLayer.CardUnitFront].GameObject);
        _madness.SetText(madness.ToString(CultureInfo.InvariantCulture));
        // The cast makes this a fraction: half of the maximum gives 0.5.
        _madness.SetValue((float)madness / CircusIslandInfluencer.MaxMadness);
    }

    public override void ShowCurse(UnitBase hero, int step) => GetMarks(hero).UpdateCurseStepUI(step);

    public override void ShowClown(UnitBase hero, BlockType clown, int leftTurn) =>
        GetMarks(hero).UpdateLeftTurnUI(leftTurn, Shell.GameService.Instance.AtlasService.GetIngameBlockIcon(clown, BlockTypeExt.ColorClown, 0));

    /// <summary>Islands float: only the tower has a ground that gives way under the board.</summary>
    public override void ShakeBoard()
    {
        if (!IsTower) return;
        view.StageEffectController.EndTurn();
        // In this method the name stands for the view found below the puzzle's root, not for the
        // board that the rest of the class uses. If there is none, only the animation is left out.
        var board = view.PuzzleUIRoot.GameObject.GetInChildren<QvUIPuzzleMain>();
        if (board != null) board.PlayBoardAnim("Collapse");
    }

    /// <summary>
    /// The arms are tried from the top, and whatever is no monster or raid boss gets the hero's
    /// layout. A monster's width is rounded up to whole columns, so 9.5 counts as 10 and makes a
    /// boss. The result has to be an even number from 4 to 14, since FieldUnitSize.Of throws for
    /// others.
    /// </summary>
    private static string GetLayout(FieldUnit foe) => foe switch
    {
        FieldRaidBoss => nameof(UIFieldRaidBoss),
        AdventRaidBoss => nameof(UIAdventRaidBoss),
        FieldMonster => FieldUnitSize.Of((int)MathF.Ceiling(foe.Volume.Width)).IsBoss ? nameof(UIFieldMonsterBoss) : nameof(UIFieldMonster),
        _ => nameof(UIFieldHero),
    };

    private UIClownCurseMarks GetMarks(UnitBase hero)
    {
        // The cast demands a hero whose UI is a card; another unit would throw here.
        if (!_curseMarks.TryGetValue(hero.UId, out var marks)) _curseMarks[hero.UId] = marks = ((UICardUnit)hero.UI).CreateCircusUI();
        return marks;
    }

    /// <summary>A big moment in one word.</summary>
    private IEnumerator ShowBand(string layout, string textKey)
    {
        // The layout needs a ClipPlayer with the clips show and hide, and a Text among its
        // children for the word.
        var band = LayoutLibrary.Load(layout).Create<ClipPlayer>(view.Canvas[CanvasLayer.Tooltip].GameObject);
        band.GameObject.GetInChildren<Text>()!.Value = LocalText.GetString(textKey);
        band.Play("show");
        yield return Wait.Seconds(BandSeconds);
        band.Play("hide");
        yield return Wait.Seconds(BandLeaveSeconds);
        band.GameObject.Destroy();
    }
}
