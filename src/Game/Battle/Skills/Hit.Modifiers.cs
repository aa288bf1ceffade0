using Game.Battle.Skills.Functions;
using Game.Battle.Skills.Functions.Modifiers;
using QvCore.Puzzle.Common;
using QvMetaTable.Defines;

namespace Game.Battle.Skills;

/// <content>What changes the values and rates of a unit as long as it has it.</content>
public static partial class Hit
{
    private static IFunctionBase? CreateModifier(in SkillOrder order)
    {
        float rate = order.Values[0];
        return order.Type switch
        {
            FunctionType.StatPctAll => new FunctionStat((StatType.Atk, 0), (StatType.Def, 0), (StatType.CriDamage, 0), (StatType.CriChance, 0)),
            FunctionType.StatPctAtk or FunctionType.Helpless => new FunctionStat((StatType.Atk, 0)),
            FunctionType.StatPctDef => new FunctionStat((StatType.Def, 0)),
            FunctionType.StatPctCriRate => new FunctionStat((StatType.CriChance, 0)),
            FunctionType.StatPctCriDmgRate => new FunctionStat((StatType.CriDamage, 0)),
            FunctionType.StatPctDodgeRate => new FunctionStat((StatType.Dodge, 0)),
            FunctionType.StatPctAccRate => new FunctionStat((StatType.Accuracy, 0)),
            FunctionType.StatPctAtkAndAccRate => new FunctionStat((StatType.Atk, 0), (StatType.Accuracy, 1)),
            FunctionType.ClownMadness => new FunctionStat((StatType.Atk, 1), (StatType.Def, 2)),
            FunctionType.EnemyNmbAddStatAtk => new FunctionEnemyNmbAtk(),
            FunctionType.DemonBuff => new FunctionDemonBuff(),
            FunctionType.StatPctHP => new FunctionHp(rate),
            FunctionType.StatPctMaxMana => new FunctionMp(rate),
            FunctionType.HealRatePct => new FunctionHealRatePct(rate),
            FunctionType.TakeHealRatePct => new FunctionTakeHealRatePct(rate),
            FunctionType.DamageRatePctSkill => new FunctionDamageRatePct(rate),
            FunctionType.TakeDamageRatePctSkill => new FunctionTakeDamageRatePct(rate),
            FunctionType.DamageRatePctMissile => new FunctionMissileDamageRatePct(rate),
            FunctionType.ManaChargeRatePct => new FunctionManaChargeRatePct(rate),
            FunctionType.DamageRatePctColorRed => new FunctionColorDamageRatePct(BlockType.Red, rate),
            FunctionType.DamageRatePctColorYellow => new FunctionColorDamageRatePct(BlockType.Yellow, rate),
            FunctionType.DamageRatePctColorGreen => new FunctionColorDamageRatePct(BlockType.Green, rate),
            FunctionType.DamageRatePctColorBlue => new FunctionColorDamageRatePct(BlockType.Blue, rate),
            FunctionType.DamageRatePctColorPurple => new FunctionColorDamageRatePct(BlockType.Purple, rate),
            FunctionType.TakeDamageRatePctColor => new FunctionTakeColorDamageRatePct(BlockType.None, rate),
            FunctionType.TakeDamageRatePctColorRed => new FunctionTakeColorDamageRatePct(BlockType.Red, rate),
            FunctionType.TakeDamageRatePctColorYellow => new FunctionTakeColorDamageRatePct(BlockType.Yellow, rate),
            FunctionType.TakeDamageRatePctColorGreen => new FunctionTakeColorDamageRatePct(BlockType.Green, rate),
            FunctionType.TakeDamageRatePctColorBlue => new FunctionTakeColorDamageRatePct(BlockType.Blue, rate),
            FunctionType.TakeDamageRatePctColorPurple => new FunctionTakeColorDamageRatePct(BlockType.Purple, rate),
            _ => null,
        };
    }
}
