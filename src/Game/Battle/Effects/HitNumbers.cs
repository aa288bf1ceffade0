using System.Numerics;
using Game.Battle.Hud;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Effects;

/// <summary>The numbers of blows and cures. Those of one moment stand beside each other.</summary>
internal sealed class HitNumbers(IngameFx fx)
{
    private const string Path = "UI/Ingame/UIHit";

    /// <summary>Then the number fades.</summary>
    private const float SecondsToRead = 0.7f;

    private readonly NumberPlaces _places = new();

    public static bool HasNumber(IFunctionBase output) => output is FunctionDamage or FunctionHeal { Heal: not 0 } or FunctionRevive
        or IFunctionManaCharge { ManaCharge: not 0 } or FunctionManaDamage { ManaDamage: not 0 };

    /// <summary>What a skill has done.</summary>
    public void Show(UIUnitBase view, IFunctionBase output)
    {
        switch (output)
        {
            case FunctionDamage { IsDodge: true }: Show(view, HitLook.Miss, 0); break;
            case FunctionDamage damage: Show(view, damage.IsCri ? HitLook.Critical : HitLook.Normal, damage.Damage); break;
            case FunctionHeal { Heal: not 0 } heal: Show(view, HitLook.Heal, heal.Heal); break;
            case FunctionRevive revive: Show(view, HitLook.Heal, revive.DeltaHp); break;
            case IFunctionManaCharge { ManaCharge: > 0 }: Show(view, HitLook.Mana, 0); break;
            case IFunctionManaCharge { ManaCharge: < 0 } or FunctionManaDamage { ManaDamage: not 0 }: Show(view, HitLook.ManaLoss, 0); break;
        }
    }

    /// <summary>What a block has done.</summary>
    public void Show(BlockHitInfo hit)
    {
        if (hit.FunctionOutputs.Count == 0) return;
        var output = hit.FunctionOutputs[0];
        if (output is not FunctionDamage { IsDodge: false } damage) Show(hit.Target.UI, output);
        else if (damage.Damage != 0) Show(hit.Target.UI, GetLook(hit), damage.Damage);
    }

    public void Show(UIUnitBase view, HitLook look, long amount)
    {
        var template = LayoutLibrary.Load(Path).Template;
        var place = view is UICardUnit
            ? _places.Take(view.NumberPos, NumberPlaces.OnCard, Time.Now)
            : _places.Take(view.NumberPos, view.FxScale > 1 ? NumberPlaces.AroundLarge : NumberPlaces.AroundSmall, Time.Now, WidthOf(Math.Abs(amount)));
        var made = fx.Prepare(template, place, CanvasLayer.UIValue, ReqType.UnLimit);
        if (made == null) return;
        made.Transform.Scale = new Vector2(Math.Min(view.FxScale, 1));
        made.Get<UIHit>()!.Set(look, Math.Abs(amount));
        made.SetActive(true);
        view.HoldNotices(SecondsToRead);
    }

    /// <summary>Compared with three digits.</summary>
    private static float WidthOf(long amount) => amount switch { < 1_000 => 1, < 10_000 => 1.4f, _ => 1.65f };

    private static HitLook GetLook(BlockHitInfo hit) => hit switch
    {
        { BeingHero: false } => HitLook.NoHero,
        { ElementalComparity: ElementalComparity.Advantage } => HitLook.Strong,
        { ElementalComparity: ElementalComparity.Penalty } => HitLook.Weak,
        _ => HitLook.Normal,
    };
}
