using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Shapes;
using Game.Battle.Units;
using Game.Services;
using QvEngine;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Battle.Effects;

/// <summary>
/// Shows hits in the order in which one can follow them: the effect with its blows, then what comes back to the caster, then what stays with the victims.
/// </summary>
internal sealed class FxUtils
{
    /// <summary>What every match brings, and how much of it at once.</summary>
    private static readonly (string Path, CanvasLayer Layer, int Count)[] Common =
    [
        ("UI/Ingame/UIHit", CanvasLayer.UIValue, 12),
        ("UI/Ingame/UINormalBlockAttackFx", CanvasLayer.CardUnitBack, 12),
        ("UI/Ingame/Default_Pang", CanvasLayer.Fx, 12),
        ("UI/Ingame/UIFX_SkillName", CanvasLayer.Counter, 1),
        .. BlockFx.Sparks.Select(static spark => (spark, CanvasLayer.Fx, 3)),
    ];

    private readonly HitShow _shown;

    public FxUtils(UICanvas canvases)
    {
        Fx = new IngameFx(canvases);
        Numbers = new HitNumbers(Fx);
        _shown = new HitShow(Numbers, MainHit);
        foreach (var (path, layer, count) in Common) Fx.Preload(path, layer, count);
    }

    public IngameFx Fx { get; }

    public HitNumbers Numbers { get; }

    /// <param name="path">The effect. Without one, or when it is missing, the hits are seen at once.</param>
    public IEnumerator Hit(string? path, IReadOnlyList<HitInfo> hits, FxCaster caster) => Hit([new FxHits(path, [.. hits])], caster);

    /// <summary>All parts of a skill, and only then what comes back and what stays.</summary>
    public IEnumerator Hit(IReadOnlyList<FxHits> parts, FxCaster caster)
    {
        foreach (var (path, hits) in parts) yield return MainHit(path, hits, caster);
        HitInfo[] all = [.. parts.SelectMany(static part => part.Hits)];
        yield return ToCasterHit(all);
        StatusEffect(all);
    }

    /// <summary>An effect that does nothing to anybody.</summary>
    /// <param name="statusEffect">The one whose effect it is: what it places on the unit may stay as long as that. 0 for none.</param>
    public IEnumerator Play(string? path, UnitBase unit, int statusEffect = 0)
    {
        var caster = new FxCaster(unit);
        if (!FindPart(path, caster.Part, out var part)) yield break;
        if (part.Get<FxFunction>() is { } function) yield return new FxTimeline(Fx, _shown, function, caster, unit, [], statusEffect).Run();
        else ShowStill(part, caster, unit);
    }

    /// <summary>What a hit has led to: answers to a death, and those to them.</summary>
    public IEnumerator AnotherHit(HitInfo hit)
    {
        if (hit.AnotherHits.Count == 0 && hit.AddedHits.Count == 0 && hit.CasterHits.Count == 0) yield break;
        var group = new EnumeratorThread(hit.Target.Battle.Runner);
        foreach (var (_, added) in hit.AddedHits) group.Run(AnotherHit(added));
        foreach (var (_, back) in hit.CasterHits) group.Run(AnotherHit(back));
        foreach (var (path, unit, hits) in hit.AnotherHits) group.Run(Answer(path, unit, hits));
        yield return group.Wait();
    }

    /// <summary>The hits that come back to who has struck.</summary>
    public IEnumerator ToCasterHit(IReadOnlyList<HitInfo> hits)
    {
        EnumeratorThread? group = null;
        foreach (var hit in hits)
        {
            foreach (var (path, back) in hit.CasterHits)
            {
                group ??= new EnumeratorThread(hit.Target.Battle.Runner);
                group.Run(Hit(path, [back], new FxCaster(hit.Target)));
            }
        }

        if (group != null) yield return group.Wait();
    }

    /// <summary>Shows what stays with the victims. Nobody waits for it.</summary>
    public void StatusEffect(IReadOnlyList<HitInfo> hits)
    {
        foreach (var hit in hits)
        {
            foreach (var output in hit.FunctionOutputs)
                if (output is FunctionApplyStatusEffect applied) Apply(hit.Target, applied);
            foreach (var (_, added) in hit.AddedHits) StatusEffect([added]);
        }
    }

    /// <summary>Prepares the effects of a unit's skills.</summary>
    public void Preload(UnitBase unit)
    {
        // The signs of the battle were not drawn for a while, and may have made room for others.
        _ = LayoutLibrary.Load("UI/Ingame/UIShowBossSpotLight").LoadPicturesAsync();
        foreach (var type in Enum.GetValues<ActiveSkillType>())
        {
            if (!unit.HasSkill(type, out var skill)) continue;
            foreach (var function in skill.Functions) Preload(function.GetFxPath(0), unit is FieldUnit ? "Field" : "Card");
        }
    }

    private IEnumerator MainHit(string? path, IReadOnlyList<HitInfo> hits, FxCaster caster)
    {
        var unit = hits.Count > 0 ? hits[0].Target : caster.View is UIUnitView { Unit: { } own } ? own : null;
        if (unit == null) yield break;
        bool isFound = FindPart(path, caster.Part, out var part);
        if (isFound && part!.Get<FxFunction>() is { } function)
        {
            yield return new FxTimeline(Fx, _shown, function, caster, unit, hits).Run();
        }
        else
        {
            if (isFound) ShowStill(part!, caster, unit);
            var group = new EnumeratorThread(unit.Battle.Runner);
            foreach (var hit in hits) group.Run(_shown.Show(hit, 0, 1, FxHitData.UsualValueDelay));
            yield return group.Wait();
        }

        foreach (var hit in hits) HitFunction(hit);
    }

    /// <returns>Null when there is no effect.</returns>
    public static FxFunction? Find(string? path, string partName) => FindPart(path, partName, out var part) ? part.Get<FxFunction>() : null;

    /// <summary>What of an effect is for one kind of caster, or all of it where it makes no difference.</summary>
    /// <returns>False when there is no effect. One that is missing is a line in the log.</returns>
    private static bool FindPart(string? path, string partName, [NotNullWhen(true)] out GameObject? part)
    {
        part = null;
        if (path is null) return false;
        if (!LayoutLibrary.Has(path))
        {
            Log.Error($"The effect {path} is missing. The battle goes on without it.");
            return false;
        }

        part = LayoutLibrary.Load(path).Template;
        foreach (var child in part.Children)
        {
            if (child.Name != partName) continue;
            part = child;
            break;
        }

        return true;
    }

    /// <summary>An effect that does not say when it is seen stands at its caster for a while.</summary>
    private void ShowStill(GameObject part, FxCaster caster, UnitBase unit)
    {
        const float Seconds = 3;
        if (Fx.Create(part, caster.Place, CanvasLayer.Fx, ReqType.UnLimit) is { } effect) unit.Battle.Runner.StartRoutine(Fx.ReleaseLater(effect, Seconds));
    }

    private void Preload(string? path, string part)
    {
        if (Find(path, part) is not { } effect) return;
        _ = LayoutLibrary.Load(path!).LoadPicturesAsync();
        foreach (var (_, data) in effect.Moments)
            if (data.FxTemplate is { } template) Fx.Preload(template, CanvasLayer.Fx, 1);
    }

    /// <summary>The passive skills that answer a blow show it.</summary>
    private static void HitFunction(HitInfo hit)
    {
        if (!hit.FunctionOutputs.Exists(static output => output is FunctionDamage { Cause: FunctionDamage.eCause.Skill or FunctionDamage.eCause.Counter })) return;
        if (!hit.Target.HasFunction<IFunctionSkillHit>(out var functions)) return;
        foreach (var function in functions) function.HitFx(hit.Target);
    }

    private IEnumerator Answer(string? path, UnitBase caster, IReadOnlyList<HitInfo> hits)
    {
        yield return MainHit(path, hits, new FxCaster(caster));
        StatusEffect(hits);
        caster.Battle.RunDeadFx();
        foreach (var hit in hits) yield return AnotherHit(hit);
    }

    private void Apply(UnitBase target, FunctionApplyStatusEffect applied)
    {
        if (!target.IngStatusEffects.TryGetValue(applied.ApplyId, out var effect)) return;
        var row = target.Battle.Tables.StatusEffectCustomRepository.Get(applied.ApplyId);
        if (row.Data.ApplyType == StatusEffectApplyType.Maintain)
        {
            // One that is renewed begins anew.
            Fx.CancelStatusEffect(applied.ApplyId, target.UId);
            bool isSeen = !target.IsHpZero || applied.ConditionType == FunctionConditionType.CharacterDead;
            foreach (var function in row.Functions)
                if (function.GetFxPath(0) is { } path && isSeen) target.Battle.Runner.StartRoutine(Play(path, target, applied.ApplyId));
            foreach (var shape in effect.Functions.OfType<IFunctionShape>()) shape.CreateUI(target);
        }

        target.UI.ShowStatusEffect(applied.ApplyId, effect.Turn);
    }
}
