using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>The numbers of an expedition that the player sees beforehand and the server then holds to.</content>
public static partial class Logics
{
    /// <summary>The price of not waiting, and what a party earns by fitting an offer.</summary>
    public static class Expedition
    {
        public const int SatisfactionSteps = 3;

        private const double HalfHourSeconds = 1800;
        private const double HalfHourCost = 90;
        private const double CostExponent = 0.85;

        public static int GetImmediateCompletionCost(long remainingSeconds) =>
            (int)Math.Ceiling(Math.Pow(Math.Max(0, remainingSeconds) / HalfHourSeconds, CostExponent) * HalfHourCost);

        /// <summary>How many of all bonus conditions must be met for a step, from 1.</summary>
        public static int GetConditionCountOfStep(int step, int total) => total * step / SatisfactionSteps;

        /// <summary>The conditions met, and on top the bonus of the highest step that they reach.</summary>
        public static int GetConditionScore(ConstantRepository constantRepository, int met, int total)
        {
            for (int step = SatisfactionSteps; step >= 1 && met > 0; step--)
            {
                if (met >= GetConditionCountOfStep(step, total))
                    return met + constantRepository.GetInt(ConstantKeys.Expedition_Satisfied_Bonus_Reward_Step(step));
            }

            return met;
        }

        public static bool IsMetByHero(BonusConditionType condition, UnitData unit, bool isAwaken) => condition switch
        {
            <= BonusConditionType.Legend => IsMetByGrade(condition, unit.BirthGrade),
            <= BonusConditionType.AwakenLegend => isAwaken && unit.BirthGrade - BirthGrade.Star3 == condition - BonusConditionType.AwakenStar3,
            <= BonusConditionType.Purple => condition.ToString() == unit.ColorType.ToString(),
            <= BonusConditionType.Puzzler => condition.ToString() == unit.ClassType.ToString(),
            BonusConditionType.Human => true,
            _ => condition.ToString() == unit.SpeciesType.ToString(),
        };

        /// <summary>All that a helper can meet. A legend is of the sixth grade.</summary>
        public static bool IsMetByGrade(BonusConditionType condition, BirthGrade grade) =>
            condition <= BonusConditionType.Legend && grade - BirthGrade.Star1 == condition - BonusConditionType.Star1;
    }
}
