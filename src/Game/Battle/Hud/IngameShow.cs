/*
 * Carries out in the scene what a battle asks for: it builds the views of cards and enemies,
 * brings in a wave, shows the aim and opens canvases to touches. CreateView sends a FieldUnit to
 * the field and any other unit to a card slot. Spawn and MarkTarget work through the unit's UI, so
 * the view has to exist by then. Spawn, FocusBoss and WelcomeFinger are routines that go on over
 * several frames. OpenBoard alone rules the touches of the puzzle and the helper, and SetTouch
 * those of the other canvases.
 */
using System.Collections;
using System.Numerics;
using Game.Battle.Effects;
using Game.Battle.Units;
using Game.Board;
using Game.Services.Sounds;
using Game.Shell;
using QvCore.Puzzle.Common;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Battle.Hud;

/// <summary>Shows a battle in its scene.</summary>
public sealed partial class IngameShow(IngameSceneView view, QVClientPuzzleSystem board) : BattleShow
{
    private const float BossSeconds = 2.5f;
    private const float BannerHeight = 30;
    private const int BackRow = 3;

    /// <summary>
    /// Made at the first enemy to be marked and then kept: later calls only move, show or hide it.
    /// It is not among _offers, so CloseTargets leaves it alone.
    /// </summary>
    private UISelectTargetFx? _targetMark;

    public override UIUnitBase CreateView(UnitBase unit)
    {
        _blocks.Skills.Preload(unit);
        return unit is FieldUnit foe ? CreateFoe(foe) : CreateCard(unit);
    }

    public override Vector2 GetCellPos(int x, int y) => board.GetBlockCoordPos(x, y);

    public override void SetField(string? near, string? far)
    {
        // Null, not empty, decides here: an empty far still takes the call with two textures.
        if (far is null) view.FieldEnvironment.SetMapTexture(near ?? "");
        else view.FieldEnvironment.SetTileMaptextures(near ?? "", far);
    }

    public override void PlayMusic(string? bgm)
    {
        // With null or an empty name the music stays as it is; it is not stopped.
        if (!string.IsNullOrEmpty(bgm)) SoundManager.Play_BGM(bgm, crossFade: 0);
    }

    public override IEnumerator Spawn(IReadOnlyList<UnitBase> enemies)
    {
        // Enemies start by rising Y and, where Y is the same, by rising X: (5, 10) comes before
        // (1, 20), and (1, 10) before both.
        foreach (var enemy in enemies.OrderBy(static enemy => enemy.UI.BottomPos.Y).ThenBy(static enemy => enemy.UI.BottomPos.X)) yield return enemy.UI.Spawn();
        // The order does not matter in this second pass, as it ends only when the last enemy has
        // come. The wave is reported as started after that, so one enemy whose HasCome stays false
        // holds it up.
        foreach (var enemy in enemies)
            while (!enemy.UI.HasCome) yield return null;
        GameService.Instance.RepeatBattleService.OnWaveStart();
    }

    public override IEnumerator FocusBoss(UnitBase boss)
    {
        view.BossSpotLight.ShowBossDrama(boss.UI);
        yield return Wait.Seconds(BossSeconds);
        view.BossSpotLight.Hide();
    }

    public override void MarkTarget(UnitBase? enemy)
    {
        if (_targetMark == null)
        {
            // Nothing to mark and nothing to hide, so no mark is made just to be switched off.
            if (enemy == null) return;
            _targetMark = LayoutLibrary.Load("UI/Ingame/UISelectTargetFx").Create<UISelectTargetFx>(view.Canvas[CanvasLayer.FieldUnitAiming].GameObject);
            // Unlike the marks of OfferTargets, this one gets no handler for Selected and no
            // unit's id: it shows the aim and reports no choice.
            _targetMark.SetInfo(UseFunctionCategory.Skill, 0, 0, cardUnit: false);
        }

        _targetMark.GameObject.SetActive(enemy != null);
        if (enemy != null) _targetMark.Transform.Position = enemy.UI.CenterPos;
    }

    /// <summary>The helper can be asked for as long as the player may move.</summary>
    public override void OpenBoard(bool isOpen)
    {
        var canvas = view.PuzzleUIRoot.RootCanvas;
        // This must be read before TakesTouches is set below. Only the change from closed to open
        // counts, so a second OpenBoard(true) in a row starts no second finger.
        bool opens = isOpen && !canvas.TakesTouches;
        canvas.TakesTouches = isOpen;
        // The routine ends as soon as the canvas takes no touches, so it can start only after the
        // flag has been set.
        if (opens) canvas.StartRoutine(WelcomeFinger(canvas));
        view.Canvas.SetEnableTouch(CanvasLayer.Helper, isOpen);
    }

    public override void SetTouch(BattleTouch touch)
    {
        // Anything but Everything closes these canvases, Targets included, which then gets two of
        // them back below. Opening those two first would have no effect, since this call would
        // close them again.
        view.Canvas.SetEnableTouchAll(touch == BattleTouch.Everything, CanvasLayer.Puzzle, CanvasLayer.Helper);
        if (touch != BattleTouch.Targets) return;
        view.Canvas.SetEnableTouch(CanvasLayer.HUD, true);
        view.Canvas.SetEnableTouch(CanvasLayer.FieldUnit, true);
    }

    public override void Notify(string textKey) => GameService.Instance.ToastManager.ShowSystemMsgStringId(textKey);

    public override void Release()
    {
        GameService.Instance.PopupManager.CloseAll();
        SoundManager.Stop_BGM();
    }

    /// <summary>Whoever knows the next move lays the finger on its block before the board opens. It counts from when the rules take a move.</summary>
    private IEnumerator WelcomeFinger(Canvas canvas)
    {
        while (canvas.TakesTouches && !board.IsInputOpen) yield return null;
        // The wait ends either because the rules take a move or because the board was closed
        // meanwhile. The second look keeps the finger away in the latter case.
        if (canvas.TakesTouches) TouchDispatcher.Welcome(canvas.GameObject);
    }

    private UICardUnit CreateCard(UnitBase hero)
    {
        var card = view.IngameCardView.CreateSlot();
        card.Unit = hero;
        card.Initialize(hero.UId, hero.MetaId, hero.ActiveSkill != null, hero.CurrentHp, hero.MaxHp, hero.Awaken, hero.CostumeMetaId);
        card.InitMp(hero.MpPct);

        // What flies to the blocks, and what they look like when they fire.
        if (hero.ActiveSkill?.Data.Data.Category == ActiveSkillCategory.Puzzle) board.AddPuzzleEffect(Enum.GetValues<QvPuzzleChunkType>()[..(int)QvPuzzleChunkType.Max]);
        return card;
    }

    /// <summary>Over rivals hangs the banner of the duel, and those in the back wear hats.</summary>
    private static bool IsBelowBanner(FieldUnit foe) => foe is FieldHero && foe.Volume.Center.Y >= BackRow;

    private UIFieldUnit CreateFoe(FieldUnit foe)
    {
        var figure = LayoutLibrary.Load("UI/Ingame/" + GetLayout(foe)).Create<UIFieldUnit>(view.Canvas[CanvasLayer.FieldUnit].GameObject);
        var place = foe.Volume.Center;
        figure.Unit = foe;
        // A FieldHero whose centre lies at row 3 or beyond is placed 30 lower in Y than its cell;
        // at row 2, or for any other enemy, the position is that of the cell.
        figure.Transform.Position = view.FieldEnvironment.GetCoordTransform(place.X, place.Y) - (IsBelowBanner(foe) ? new Vector2(0, BannerHeight) : default);
        figure.Initialize(
            foe.UId, foe.MetaId, foe.ColorType, foe.CurrentTurn, foe.ActiveSkill != null, foe.CurrentHp, foe.MaxHp, foe.Volume.Size, foe.CostumeMetaId);
        // The cast cuts off the fraction, so a centre at 2.5 gets the order 2.
        figure.SetOrder((int)place.Y);
        figure.InitMp(foe.MpPct);
        return figure;
    }
}
