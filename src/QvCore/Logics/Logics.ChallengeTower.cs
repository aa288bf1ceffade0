/*
 * Rates a finished floor of the challenge tower by its three star conditions and a ranking score.
 * GetClearStageResult is the way in from a battle log: it looks up the floor and the heroes'
 * grades, tests the conditions, and hands the outcome with the log's numbers to
 * GetScoreForRanking. That adds five partial scores, whose bases, factors and caps come from the
 * constant table. An unknown floor or hero stops the rating with an exception, while an unknown
 * condition only costs its star.
 */
using QvApiModels.InGameVerifier;
using QvMetaTable;
using QvMetaTable.Defines;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;

namespace QvCore.Logics;

/// <content>The score and the stars of a floor of the challenge tower.</content>
public static partial class Logics
{
    /// <summary>Rates a finished floor of the challenge tower.</summary>
    public static class ChallengeTower
    {
        /// <summary>
        /// The parts are capped one by one before they are added, so a surplus in one cannot make
        /// up for a lack in another.
        /// </summary>
        public static uint GetScoreForRanking(
            ConstantRepository constantRepository,
            bool isCondition1Passed,
            bool isCondition2Passed,
            bool isCondition3Passed,
            int clearTurn,
            int maxMatchCombo,
            int healAmount,
            int deckBattlePower) =>
            GetScoreStars(constantRepository, isCondition1Passed, isCondition2Passed, isCondition3Passed)
            + GetScoreClearTurn(constantRepository, clearTurn)
            + GetScoreMaxMatchCombo(constantRepository, maxMatchCombo)
            + GetScoreHeal(constantRepository, healAmount)
            + GetScoreDeckBattlePower(constantRepository, deckBattlePower);

        public static uint GetScoreStars(
            ConstantRepository constantRepository, bool isCondition1Passed, bool isCondition2Passed, bool isCondition3Passed)
        {
            // Held as long so that three large constants cannot overflow before the cap is
            // applied.
            long score = 0;
            // The constant is found by this exact spelling, so changing the text here asks for a
            // different key.
            if (isCondition1Passed)
                score += constantRepository.GetInt("TowerRakinScoregVictoryConditions1");
            if (isCondition2Passed)
                score += constantRepository.GetInt("TowerRakinScoregVictoryConditions2");
            if (isCondition3Passed)
                score += constantRepository.GetInt("TowerRakinScoregVictoryConditions3");
            return Clamp(score, 0, constantRepository.GetInt("TowerRakingMaxVictoryConditions"));
        }

        /// <summary>
        /// Fewer turns score more. With a base of 1000 and 50 a turn, 12 turns give 400, and 25
        /// turns would give -250, which becomes 0. The cast to long keeps the product from
        /// overflowing.
        /// </summary>
        public static uint GetScoreClearTurn(ConstantRepository constantRepository, int clearTurn) =>
            Clamp(
                constantRepository.GetInt("TowerRakingBaseScoreClearTurn")
                - ((long)clearTurn * constantRepository.GetInt("TowerRakingModificationScoreClearTurn")),
                0,
                constantRepository.GetInt("TowerRakingMaxScoreClearTurn"));

        /// <summary>
        /// Here the factor adds to the base: 100 with 10 for each combo gives 170 at a combo of 7,
        /// unless the cap is lower.
        /// </summary>
        public static uint GetScoreMaxMatchCombo(ConstantRepository constantRepository, int maxMatchCombo) =>
            Clamp(
                constantRepository.GetInt("TowerRakingBaseScoreCombo")
                + ((long)maxMatchCombo * constantRepository.GetInt("TowerRakingModificationScoreCombo")),
                0,
                constantRepository.GetInt("TowerRakingMaxScoreCombo"));

        /// <summary>
        /// The factor is a fraction, and its product is cut to a whole number before the base is
        /// added: 0.5 * 25 counts as 12.
        /// </summary>
        public static uint GetScoreHeal(ConstantRepository constantRepository, int healAmount) =>
            Clamp(
                constantRepository.GetInt("TowerRakingBaseScoreHeal")
                + (long)(constantRepository.GetFloat("TowerRakingModificationScoreHeal") * healAmount),
                0,
                constantRepository.GetInt("TowerRakingMaxScoreHeal"));

        /// <summary>
        /// There is no base here, so a deck power of 0 scores nothing.
        /// </summary>
        public static uint GetScoreDeckBattlePower(ConstantRepository constantRepository, int deckBattlePower) =>
            Clamp(
                (long)(constantRepository.GetFloat("TowerRakingModificationScoreTeamPower") * deckBattlePower),
                0,
                constantRepository.GetInt("TowerRakingMaxTeamPower"));

        /// <summary>With a limit below the lower one, the lower one holds.</summary>
        public static uint Clamp(long value, int min, int max) => (uint)Math.Max(min, Math.Min(max, value));

        /// <summary>Whether the condition for a star holds. A condition that is not in the table never does.</summary>
        public static bool IsClearCondition(
            TowerConditionsVictoryData? victoryConditionData, IEnumerable<BirthGrade> grades, int playTurn, int deathCount)
        {
            if (victoryConditionData == null)
                return false;
            int value = victoryConditionData.VictoryConditionValue;
            InequalitySign sign = victoryConditionData.InequalitySign;
            // A kind of condition without an arm here throws instead of counting as a lost star,
            // so a new kind in the table needs its arm first.
            return victoryConditionData.VictoryCondition switch
            {
                VictoryCondition.Star => IsClearStarCondition(value, sign, grades),
                VictoryCondition.Death => IsClearDeathCondition(value, sign, deathCount),
                VictoryCondition.Turn => IsClearPlayTurnCondition(value, sign, playTurn),
                _ => throw new ArgumentException($"{victoryConditionData.VictoryCondition} is no condition for a star.", nameof(victoryConditionData)),
            };
        }

        /// <summary>Whether every hero of the deck has the wanted birth grade.</summary>
        public static bool IsClearStarCondition(int conditionValue, InequalitySign sign, IEnumerable<BirthGrade> birthGrades) =>
            birthGrades.All(grade => Holds((int)grade, sign, conditionValue));

        /// <summary>
        /// With OrLess the limit itself still counts: a value of 10 holds at turn 10 and fails at
        /// turn 11.
        /// </summary>
        public static bool IsClearPlayTurnCondition(int conditionValue, InequalitySign sign, int playTurn) => Holds(playTurn, sign, conditionValue);

        /// <summary>The tables word this one by those who live: "1 or more" means that nobody may die.</summary>
        public static bool IsClearDeathCondition(int conditionValue, InequalitySign sign, int deathCount) => sign switch
        {
            InequalitySign.Same => deathCount == conditionValue,
            InequalitySign.OrLess => deathCount > conditionValue,
            InequalitySign.OrMore => deathCount < conditionValue,
            _ => throw new ArgumentOutOfRangeException(nameof(sign), sign, null),
        };

        /// <summary>Rates a floor by the log of its battle.</summary>
        public static ClearStageResult GetClearStageResult(
            MetaTableService metaTableService,
            int towerId,
            IEnumerable<int> heroMetaIds,
            InGameVerificationLog verificationLog,
            int deckBattlePower)
        {
            TowerData tower = metaTableService.TowerRepository.GetOrThrow(towerId);
            // Made into an array because up to three star conditions go through the grades, and a
            // lazy query would look up the heroes again each time. With no heroes a star condition
            // holds, since All is true for an empty list.
            BirthGrade[] grades = [.. heroMetaIds.Select(id => metaTableService.UnitRepository.GetOrThrow(id).BirthGrade)];
            bool condition1 = IsClear(tower.ConditionVictory1);
            bool condition2 = IsClear(tower.ConditionVictory2);
            bool condition3 = IsClear(tower.ConditionVictory3);
            // Flags and numbers are told apart only by their order, so a swap would still compile.
            // The deck's power comes from the caller, not from the log.
            uint score = GetScoreForRanking(
                metaTableService.ConstantRepository,
                condition1,
                condition2,
                condition3,
                verificationLog.PlayTurn,
                verificationLog.MaxCombo,
                verificationLog.HealAmount,
                deckBattlePower);
            return new(score, condition1, condition2, condition3);

            bool IsClear(int conditionId) => IsClearCondition(
                metaTableService.TowerConditionsVictoryRepository.Get(conditionId), grades, verificationLog.PlayTurn, verificationLog.DeathCount);
        }

        /// <summary>
        /// Compares stars and turns with the limit included. Deaths have a switch of their own,
        /// because their signs are turned round.
        /// </summary>
        private static bool Holds(int value, InequalitySign sign, int conditionValue) => sign switch
        {
            InequalitySign.Same => value == conditionValue,
            InequalitySign.OrLess => value <= conditionValue,
            InequalitySign.OrMore => value >= conditionValue,
            _ => throw new ArgumentOutOfRangeException(nameof(sign), sign, null),
        };

        /// <summary>The score of a floor and which of its three stars were won.</summary>
        public readonly record struct ClearStageResult(uint Score, bool Condition1Cleared, bool Condition2Cleared, bool Condition3Cleared);
    }
}
