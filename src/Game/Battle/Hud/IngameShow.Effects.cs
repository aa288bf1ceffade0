/*
 * Shows blows, skills, boosts and blocks on the canvas of the battle. Most methods take a routine
 * from _blocks or Shots and wrap it in Alone, which runs it on the view and lets the caller wait
 * for it, but no longer than MostSeconds. ShowHeal, FlyMana, CancelStatusEffect and AnnounceSkill
 * return without a routine to wait for. Shots and the skill effects share the one set of helpers
 * that _blocks holds.
 */
using System.Collections;
using System.Numerics;
using Game.Battle.Effects;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Services.Texts;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Battle.Hud;

/// <content>What is seen between the units. Each show is a routine of its own: one that fails ends there, and the battle goes on.</content>
public sealed partial class IngameShow
{
    /// <summary>Over the upper rows of the board, so that foes and troop stay in sight.</summary>
    private const float BandHeight = 43;

    /// <summary>No effect with all that it leads to takes that long.</summary>
    private const float MostSeconds = 20;

    private readonly BlockFx _blocks = new(new FxUtils(view.Canvas), board);
    private ShotFx? _shotFx;

    /// <summary>
    /// Built at the first block shot and then kept. It needs the skills of _blocks, which a field
    /// initializer could not read.
    /// </summary>
    private ShotFx Shots => _shotFx ??= new ShotFx(_blocks.Skills, board);

    public override IEnumerator Play(string? fx, UnitBase unit) => Alone(_blocks.Skills.Play(fx, unit));

    public override void CancelStatusEffect(int id, UnitBase unit) => _blocks.Skills.Fx.CancelStatusEffect(id, unit.UId);

    public override IEnumerator Hit(string? fx, IReadOnlyList<HitInfo> hits, UnitBase caster) => Alone(_blocks.Skills.Hit(fx, hits, new FxCaster(caster)));

    public override IEnumerator Hit(IReadOnlyList<FxHits> parts, UnitBase caster) => Alone(_blocks.Skills.Hit(parts, new FxCaster(caster)));

    public override IEnumerator AnotherHit(HitInfo hit) => Alone(_blocks.Skills.AnotherHit(hit));

    /// <summary>
    /// The helper is passed as a position instead of a unit, so the caster's unit is null here.
    /// </summary>
    public override IEnumerator Boost(string? fx, UIHelperUnit helper, IReadOnlyList<HitInfo> hits) =>
        Alone(_blocks.Skills.Hit(fx, hits, new FxCaster(null, helper.Transform.Position)));

    public override void ShowHeal(UnitBase unit, long heal) => _blocks.Skills.Numbers.Show(unit.UI, HitLook.Heal, heal);

    /// <summary>
    /// Started without being waited for and without the time limit of Alone. The callback goes
    /// along with the flight.
    /// </summary>
    public override void FlyMana(BlockType blockType, Vector2 startPos, float delay, UnitBase hero, Action arrived) =>
        view.StartRoutine(_blocks.FlyMana(blockType, startPos, delay, hero, arrived));

    public override IEnumerator BlockAttack(QFBlockDestroyProcess block, IReadOnlyList<BlockHitInfo> hits) => Alone(_blocks.Attack(block, hits));

    public override IEnumerator StripeAttack(BlockAttack stripe, int y, float seconds, IReadOnlyList<BlockHitInfo> hits) =>
        Alone(_blocks.Stripe(stripe, y, seconds, hits));

    public override IEnumerator BlockShot(UnitBase caster, QVMsgBlockExecute shot, IReadOnlyList<HitInfo> hits) => Alone(Shots.Fire(caster, shot, hits));

    public override IEnumerator BlockEnd(BlockTypeExt type, int x, int y, float seconds)
    {
        string path = $"Fx/FX_Ingame_UI/FX_Block_End/{type}";
        // A type without a layout ends at once, before the delay, so it costs the caller no time.
        if (!LayoutLibrary.Has(path)) yield break;
        if (seconds > 0) yield return Wait.Seconds(seconds);
        // Asked only after the delay, since the board may have gone in the meantime and the place
        // of the cell is worked out from it.
        if (board.CellPosCalculator.HasBoard) _blocks.Skills.Fx.Create(path, board.GetBlockCoordPos(x, y), CanvasLayer.Fx, ReqType.New);
    }

    public override IEnumerator DrawColors(UnitBase caster, BlockType from, BlockType to) => Alone(DrawColors(from, to));

    public override void AnnounceSkill(UnitBase caster)
    {
        if (caster.ActiveSkill is not { } skill) return;
        // The band is prepared first, then given its text and colour, and switched on last, so
        // that it is not seen unfinished. If none can be prepared, the skill goes unannounced.
        var band = _blocks.Skills.Fx.Prepare(LayoutLibrary.Load("UI/Ingame/UIFX_SkillName").Template, new Vector2(0, BandHeight), CanvasLayer.Counter, ReqType.New);
        if (band == null) return;
        band.Get<UIFX_SkillName>()!.Set(LocalText.GetString(skill.Data.Data.StrName), caster.ColorType);
        band.SetActive(true);
    }

    private IEnumerator DrawColors(BlockType from, BlockType to)
    {
        var drawing = LayoutLibrary.Load("UI/Ingame/UIDrawColors").Create<UIDrawColors>(view.Canvas[CanvasLayer.Fx].GameObject);
        try
        {
            yield return drawing.Draw(from, to);
        }
        finally
        {
            // Runs after a normal end and also when the iterator is disposed early, so the drawing
            // does not stay on the canvas. The check covers one that is already gone.
            if (drawing != null) drawing.GameObject.Destroy();
        }
    }

    /// <summary>A show that fails, or does not find its end, is over for the battle.</summary>
    private IEnumerator Alone(IEnumerator show)
    {
        // Alone is an iterator itself: the show is started when the caller first steps through the
        // result, not when Alone is called.
        var running = view.StartRoutine(show);
        // Adds up the time of the frames: at 0.05 seconds each, the limit of 20 is reached after
        // about 400. A show that ends sooner leaves at the next check; one still running is
        // stopped and logged.
        for (float time = 0; running.IsRunning && time < MostSeconds; time += Time.Delta) yield return null;
        if (!running.IsRunning) yield break;
        running.Stop();
        Log.Error("An effect did not end. The battle goes on without it.");
    }
}
