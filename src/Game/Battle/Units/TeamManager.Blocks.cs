using System.Numerics;
using Game.Battle.Flow;
using Game.Battle.Skills;
using Game.Battle.Skills.Functions.Modifiers;
using QvCore.Puzzle.Common;
using QvMetaTable.Defines;

namespace Game.Battle.Units;

/// <content>What the heroes have to do with the blocks.</content>
public sealed partial class TeamManager
{
    private const long UsualAccuracy = 1000;

    /// <summary>Who strikes with blocks of a colour, how surely, and by which share more.</summary>
    public (ColorType Color, List<UnitBase> Units, long Accuracy, float ColorDamageRate) ElementalAttribute(BlockType blockType)
    {
        var color = IngameUtil.FromBlockTypeToColorType(blockType);
        var units = CardTeam.GetUnits(blockType);
        if (units.Count == 0) return (color, units, UsualAccuracy, 0);
        float rate = 0;
        foreach (var unit in CardTeam.Units)
        {
            foreach (var function in unit.Functions<FunctionColorDamageRatePct>())
            {
                if (function.BlockType == blockType) rate += function.ColorDamageRate;
            }
        }

        return (color, units, units.Sum(static unit => unit[StatCategory.Current, StatType.Accuracy]) / units.Count, rate);
    }

    public float GetMissileDmgRateFromCardTeam()
    {
        float rate = 0;
        foreach (var unit in CardTeam.Units)
        {
            foreach (var function in unit.Functions<FunctionMissileDamageRatePct>()) rate += function.MissileDamageRate;
        }

        return rate;
    }

    /// <summary>Gives the mana of a block to the heroes of its colour. They have it at once; their bars show it when it has flown there.</summary>
    /// <param name="delay">Seconds until it sets out.</param>
    public void AddMana(long mana, BlockType blockType, Vector2 startPos, float delay = 0)
    {
        if (mana < 1 || blockType is < BlockType.Red or > BlockType.Blue) return;
        foreach (var hero in CardTeam.GetUnits(blockType))
        {
            if (hero.IsHpZero) continue;
            hero.AddMp(mana, out _);
            battle.AddLog(LogValue.TakeManaRecovery, hero.UId, mana);
            battle.Show.FlyMana(blockType, startPos, delay, hero, () => hero.UI.SetMp(hero.MpPct));
        }
    }
}
