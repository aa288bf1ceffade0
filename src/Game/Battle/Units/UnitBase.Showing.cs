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
            UI.AddHp(damage.DeltaHp, CurrentHp, MaxHp, damage.DeltaSp, Sp.Current, damage.MaxSp);
            if (damage.DeltaSp < 0 && HasFunction<FunctionShield>(out var shields)) group.Run(Battle.Show.Play(shields[0].HitFx, this));
        }

        if (output is FunctionHeal heal) UI.AddHp(heal.DeltaHp, CurrentHp, MaxHp, 0, Sp.Current, Sp.Max);
        if (output is FunctionManaDamage { ManaDamage: < 0 } drain && MaxMp > 0) ShowMana((float)drain.ManaDamage / MaxMp);
        if (output is IFunctionManaCharge { ManaCharge: not 0 } charge && MaxMp > 0) ShowMana((float)charge.ManaCharge / MaxMp);
        if (output is FunctionRevive) UI.Revive(CurrentHp, CurrentHp, MaxHp, CurrentMp, MaxMp);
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

    /// <summary>Sets the bars to what is true now. What is still on its way to the unit would count twice.</summary>
    public void ShowBars()
    {
        UI.InitHp(CurrentHp, MaxHp);
        UI.SetSp(HpPct, Sp.Current, Sp.Max);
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

    private void ShowMana(float pct)
    {
        UI.AddMp(pct);
        if (!IsHpZero) UI.PossibleUseSkill(IsFullMp);
    }
}
