using System.Collections;
using System.Numerics;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Services;
using QvEngine;

namespace Game.Battle.Effects;

/// <summary>
/// Plays an effect once: it places each part at its moment, and lets the blows be seen with it. Whatever the effect leaves out, all blows have been seen at
/// its end.
/// </summary>
/// <param name="unit">Somebody of the battle: on its routines the effect runs.</param>
/// <param name="statusEffect">The status effect of this unit that it shows, or 0.</param>
internal sealed class FxTimeline(
    IngameFx fx, HitShow shown, FxFunction function, FxCaster caster, UnitBase unit, IReadOnlyList<HitInfo> hits, int statusEffect = 0)
{
    /// <summary>After the last blow one sees for so long what it has done.</summary>
    private const float RestSeconds = 0.25f;

    private const float MiddleOfRow = 0.5f;

    private readonly EnumeratorThread _blows = new(unit.Battle.Runner);

    /// <summary>How much of each hit has been seen.</summary>
    private readonly float[] _shares = new float[hits.Count];

    public IEnumerator Run()
    {
        float time = 0;
        foreach (var (at, data) in GetMoments())
        {
            for (; time < at; time += Time.Delta) yield return null;
            Show(data);
        }

        Strike(0, 1, FxHitData.UsualValueDelay);
        for (float end = time + RestSeconds; time < end; time += Time.Delta) yield return null;
        yield return _blows.Wait();
    }

    /// <summary>A figure's movement has its own pace, as long as there is one.</summary>
    private IReadOnlyList<FxMoment> GetMoments()
    {
        if (function.SetMode != SetMode.Spine || caster.View is not UIFieldUnit { Movement: { Loops: false, Animation: { } animation } movement }) return function.Moments;
        var moments = new List<FxMoment>();
        foreach (var happening in animation.Events)
            if (happening.Time >= movement.Time && function.Find(happening.Name) is { } data) moments.Add(new FxMoment((float)(happening.Time - movement.Time), data));
        return moments.Exists(static moment => moment.Data is FxHitData) ? moments : function.Moments;
    }

    private void Show(FxData data)
    {
        switch (data)
        {
            case FxShootData shot:
                Shoot(shot);
                return;

            case FxCustomData:
                unit.Battle.Runner.StartRoutine(HandleCustomData(data));
                return;

            // The skill's own controller goes on from here, and its shots take their looks from this part.
            case FxPuzzleData:
                return;
        }

        if (data.FxTemplate is var template && template != null)
        {
            switch (data.DockerType)
            {
                case DockerType.Caster: Place(template, data, caster.View, caster.Place); break;
                case DockerType.Caster_Spine: PlaceOnBone(template, data); break;
                case DockerType.Team_Caster: PlaceAt(template, GetTeamWorldPosition(own: true, data.TeamXPos) + data.GetOffset()); break;
                case DockerType.Team_Target: PlaceAt(template, GetTeamWorldPosition(own: false, data.TeamXPos) + data.GetOffset()); break;
                case DockerType.Center: PlaceAt(template, data.Threshold); break;
                case DockerType.Board: PlaceAt(template, fx.BoardCenter); break;
                default: PlaceOnTargets(template, data); break;
            }
        }

        if (data is not FxHitData blow) return;
        if (blow.ForceIdx == 0 && blow.DockerType is DockerType.Caster or DockerType.Team_Caster)
        {
            Log.Warning($"{blow.GameObject.Name} is a blow at its own caster, and strikes nobody.");
            return;
        }

        Strike(blow.ForceIdx, blow.ApplyAmount, blow.ValueDelay);
    }

    private IEnumerator HandleCustomData(FxData data)
    {
        if (data.FxTemplate is not { } template || fx.Create(template, default, CanvasLayer.Fx, ReqType.New) is not { } made) yield break;
        if (made.Get<FxCustomControllerBase>() is var controller && controller != null)
        {
            controller.Set(caster, hits);
            while (!controller.FinishedFx) yield return null;
        }

        fx.Release(made);
    }

    private void PlaceAt(GameObject template, Vector2 place) => fx.Create(template, place, CanvasLayer.Fx, ReqType.New);

    private void PlaceOnBone(GameObject template, FxData data)
    {
        if (data is not FxSpineCastData bone || caster.View is not UIFieldUnit view)
        {
            Log.Error($"{data.GameObject.Name} wants a bone, which only figures have, and says which only as FxSpineCastData.");
            return;
        }

        var effect = fx.Prepare(template, caster.Place, CanvasLayer.Fx, ReqType.New);
        if (effect == null) return;
        view.Carry(effect, bone.BoneName);
        effect.SetActive(true);
        unit.Battle.Runner.StartRoutine(fx.ReleaseLater(effect, bone.Duration));
    }

    /// <summary>A place in the row in which a team stands.</summary>
    private Vector2 GetTeamWorldPosition(bool own, float x)
    {
        // A helper stands above the cards of the troop that he helps.
        const float Field = 346, Cards = -534, Helper = -384;
        bool isField = caster.View is UIFieldUnit == own;
        return new Vector2((x - 0.5f) * Screen.Width, isField ? Field : caster.View == null && own ? Helper : Cards);
    }

    private void PlaceOnTargets(GameObject template, FxData data)
    {
        // Without hits the effect is for its own unit, unless it is for the board.
        if (hits.Count == 0 && !function.Moments.Any(static moment => moment.Data is FxPuzzleData)) Place(template, data, unit.UI, default);
        int forced = data is FxHitData blow ? blow.ForceIdx : 0;
        for (int i = 0; i < hits.Count; i++)
        {
            if (!IsMeant(hits[i], forced) || IsRepeated(i)) continue;
            Place(template, data, hits[i].Target.UI, default);
            if (data.DockerType == DockerType.Target_Solo) return;
        }
    }

    /// <summary>Somebody who is hit twice at once has one effect on him.</summary>
    private bool IsRepeated(int index)
    {
        for (int i = 0; i < index; i++)
            if (hits[i].Target == hits[index].Target) return true;
        return false;
    }

    private void Place(GameObject template, FxData data, UIUnitBase? view, Vector2 place)
    {
        if (template.Get<FxLinker>() != null)
        {
            if (view != null && statusEffect != 0) fx.Attach(template, view, statusEffect, unit.UId);
            return;
        }

        var effect = fx.Prepare(template, (view != null ? GetDockPos(view, data.SubDockerType) : place) + data.GetOffset(), CanvasLayer.Fx, ReqType.New);
        if (effect == null) return;
        effect.Transform.Scale = template.Transform.Scale * (view != null ? view.FxScale : 1);
        effect.SetActive(true);
    }

    private void Shoot(FxShootData shot)
    {
        if (shot.FxTemplate is not { } template) return;
        if (shot.TargetDockerType == DockerType.Team_Target)
        {
            ShootAt(GetTeamWorldPosition(own: false, MiddleOfRow) + shot.GetTargetOffset());
            return;
        }

        for (int i = 0; i < hits.Count; i++)
        {
            if (IsRepeated(i)) continue;
            ShootAt(GetEnd(hits[i].Target.UI));
            if (shot.TargetDockerType == DockerType.Target_Solo) return;
        }

        void ShootAt(Vector2 target)
        {
            var flying = fx.Prepare(template, (caster.View != null ? GetEnd(caster.View) : caster.Place) + shot.GetOffset(), CanvasLayer.Fx, ReqType.New);
            if (flying != null) flying.GetOrAdd<Comp_Bezier>().Play(target, shot.Duration, fx.Release);
        }

        Vector2 GetEnd(UIUnitBase view) => shot.SubDockerType == SubDockerType.Center ? view.CenterPos : view.GaugePos;
    }

    private void Strike(int forced, float amount, float valueDelay)
    {
        for (int i = 0; i < hits.Count; i++)
        {
            float before = _shares[i];
            if (before >= 1 || !IsMeant(hits[i], forced)) continue;
            _shares[i] = Math.Min(1, before + amount);
            _blows.Run(shown.Show(hits[i], before, _shares[i], valueDelay));
        }
    }

    private static bool IsMeant(HitInfo hit, int forced) => forced == 0 || hit.Target.Index == forced - 1;

    private static Vector2 GetDockPos(UIUnitBase view, SubDockerType point) => point switch
    {
        SubDockerType.Center => view.CenterPos,
        SubDockerType.Gauge => view.GaugePos,
        SubDockerType.Stack => view.StackPos,
        _ => view.BottomPos,
    };
}
