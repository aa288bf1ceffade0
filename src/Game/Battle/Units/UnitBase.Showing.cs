using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Control;
using Game.Battle.Skills.Functions.Shapes;
using Game.Services;

namespace Game.Battle.Units;

/// <content>Tells the view what has happened to the unit.</content>
public abstract partial class UnitBase
{
    /// <summary>Shows the unit using a skill whose hits have been applied.</summary>
    public IEnumerator StartFx(ActiveSkillType skillType, IReadOnlyList<FxHits> funcHits)
    {
        if (skillType == ActiveSkillType.Mana)
        {
            Battle.Show.AnnounceSkill(this);
            UI.SetMp(0);
        }

        yield return UI.UseSkill(skillType, funcHits);
        var group = new EnumeratorThread(Battle.Runner);
        foreach (var hit in funcHits.SelectMany(static function => function.Hits))
        {
            foreach (var failed in hit.FunctionOutputs.OfType<FunctionFailStatusEffect>()) group.Run(Battle.Show.Play(failed.FailStatusEffectFx, hit.Target));
        }

        yield return group.Wait();
    }

    /// <summary>Shows whether what the unit has got was good for it.</summary>
    public void SetBehaviour(IFunctionBase output)
    {
        switch (output)
        {
            case FunctionDamage { IsDodge: true }:
                break;
            case FunctionDamage or FunctionManaDamage:
                UI.Negative();
                break;
            case FunctionHeal or IFunctionManaCharge:
                UI.Positive();
                break;
        }
    }

    /// <summary>Brings the view up to what a function has done to the unit.</summary>
    public IEnumerator SetFunctionOutput(IFunctionBase output)
    {
        var group = new EnumeratorThread(Battle.Runner);
        if (output is FunctionDamage { IsDodge: false } damage)
        {
            // A shield can have come between the blow and the moment when it is seen.
            UI.AddHp(damage.DeltaHp, CurrentHp, MaxHp, damage.DeltaSp, Sp.Current, Sp.Max);
            if (damage.DeltaSp < 0 && HasFunction<FunctionShield>(out var shields)) group.Run(Battle.Show.Play(shields[0].HitFx, this));
        }

        if (output is FunctionHeal heal) UI.AddHp(heal.DeltaHp, CurrentHp, MaxHp, 0, Sp.Current, Sp.Max);
        if (MaxMp > 0 && output is FunctionManaDamage { ManaDamage: < 0 } or IFunctionManaCharge { ManaCharge: not 0 }) ShowMana(output as FunctionDamageManaCharge);
        if (output is FunctionRevive revival) UI.Revive(revival.DeltaHp, revival.DeltaHp, MaxHp, CurrentMp, MaxMp);
        if (output is FunctionChangeColor color) UI.ChangeColor(color.ColorType);
        if (output is IFunctionRemoveSEs { RemovedStatusEffects: var removed })
        {
            foreach (var effect in removed)
            {
                group.Run(effect.ClearUI());
                UI.RemoveStatusEffect(effect.TableId, this);
            }
        }

        yield return group.Wait();
    }

    /// <summary>Moves the bars to what is true now. What is still on its way to the unit would count twice.</summary>
    public void ShowBars()
    {
        UI.SetHp(CurrentHp, MaxHp, Sp.Current, Sp.Max);
        UI.SetMp(MpPct);
    }

    public IEnumerator DeadFx()
    {
        yield return UI.Dead(this);

        // A connected soul will come back: its bars stay.
        if (HasFunction<FunctionSoulConnect>()) UI.FadeGaugeAlpha(1, 0.01f);
    }

    /// <summary>Lets act what acts at the end of the unit's phase.</summary>
    public IEnumerator PhaseEnd()
    {
        if (IsHpZero || !HasFunction<IFunctionPhaseEnd>(out var functions)) yield break;
        var group = new EnumeratorThread(Battle.Runner);
        foreach (var function in functions) group.Run(function.PhaseEnd(this));
        yield return group.Wait();
    }

    /// <summary>
    /// An enemy's bar grows with each block that hits him. All else shows what is true now, as mana does that has flown to a hero: a share on top of that would
    /// count twice.
    /// </summary>
    private void ShowMana(FunctionDamageManaCharge? blow)
    {
        if (blow != null) UI.AddMp((float)blow.ManaCharge / MaxMp);
        else UI.SetMp(MpPct);
        if (!IsHpZero) UI.PossibleUseSkill(IsFullMp);
    }
}
