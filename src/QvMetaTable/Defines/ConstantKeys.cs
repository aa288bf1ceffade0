/*
 * Gives the code one spelling for each setting it looks up in constant_data, so that a mistyped
 * constant fails at compile time and not at the lookup. The names come in two forms: constants
 * whose value is their own identifier, and methods that append a number or a grade to a fixed
 * prefix. All joins the two, collecting the constants by reflection and calling methods over fixed
 * ranges. A new constant therefore enters All by itself, while a new numbered name needs a wider
 * range or another line there. The class keeps no state and no values, only names.
 */
using System.Reflection;

namespace QvMetaTable.Defines;

/// <summary>The names of the settings in constant_data that the game reads.</summary>
public static class ConstantKeys
{
    // Damage, mana and the limits of a battle.
    public const string ConstFactorPropotionDmg = nameof(ConstFactorPropotionDmg);
    /// <summary>
    /// As the value is the identifier itself, renaming the constant also changes the key that is
    /// looked up. The compiler accepts such a rename without a word, so the row in constant_data
    /// has to be renamed together with it. Other assemblies copy the value of a constant when they
    /// are built and must be built again after the change.
    /// </summary>
    public const string ConstFactorExponentDmg = nameof(ConstFactorExponentDmg);
    public const string ConstFactorBaseDmg = nameof(ConstFactorBaseDmg);
    public const string ConstFactorDEFDmg = nameof(ConstFactorDEFDmg);
    public const string ConstFactorMinDmg = nameof(ConstFactorMinDmg);
    /// <summary>
    /// A complete key, although the names made by ConstFactorBlockDmgRateHeroNmb begin with the
    /// same letters, as ConstFactorBlockDmgRateHeroNmb1 does. Compare whole names, since a search
    /// by this beginning finds both kinds.
    /// </summary>
    public const string ConstFactorBlockDmg = nameof(ConstFactorBlockDmg);
    public const string ConstFactorStrongBlockDmg = nameof(ConstFactorStrongBlockDmg);
    public const string ConstFactorWeakBlockDmg = nameof(ConstFactorWeakBlockDmg);
    public const string ConstFactorNullBlockDmg = nameof(ConstFactorNullBlockDmg);
    /// <summary>
    /// The four kinds of gimmick block, Big, Missile, Horizontal and Vertical, have their keys
    /// written out. No method composes them from the kind, so a further kind needs a constant of
    /// its own.
    /// </summary>
    public const string ConstFactorGimmickBlockBigDmg = nameof(ConstFactorGimmickBlockBigDmg);
    public const string ConstFactorGimmickBlockMissileDmg = nameof(ConstFactorGimmickBlockMissileDmg);
    public const string ConstFactorGimmickBlockHorizontalDmg = nameof(ConstFactorGimmickBlockHorizontalDmg);
    public const string ConstFactorGimmickBlockVerticalDmg = nameof(ConstFactorGimmickBlockVerticalDmg);
    /// <summary>
    /// This charge and ConstFactorFieldBlockHitManaCharge each have a second key that ends in
    /// ComboRate. ConstFactorFieldTurnManaCharge has none, so appending ComboRate to the name of a
    /// charge does not always give a key.
    /// </summary>
    public const string ConstFactorBlockManaCharge = nameof(ConstFactorBlockManaCharge);
    public const string ConstFactorBlockManaChargeComboRate = nameof(ConstFactorBlockManaChargeComboRate);
    public const string ConstFactorDisappearedBlockManaChargeRate = nameof(ConstFactorDisappearedBlockManaChargeRate);
    public const string ConstFactorFieldTurnManaCharge = nameof(ConstFactorFieldTurnManaCharge);
    public const string ConstFactorFieldBlockHitManaCharge = nameof(ConstFactorFieldBlockHitManaCharge);
    public const string ConstFactorFieldBlockHitManaChargeComboRate = nameof(ConstFactorFieldBlockHitManaChargeComboRate);
    public const string ConstFactorLevelGapStart = nameof(ConstFactorLevelGapStart);
    public const string ConstFactorLevelGapDamageRate = nameof(ConstFactorLevelGapDamageRate);
    public const string ConstFactorLevelGapDamageRateLimit = nameof(ConstFactorLevelGapDamageRateLimit);
    public const string TieBreakerStartTurn = nameof(TieBreakerStartTurn);
    public const string TieBreakerStartDamageRate = nameof(TieBreakerStartDamageRate);
    public const string TieBreakerTurnAddDamageRate = nameof(TieBreakerTurnAddDamageRate);
    public const string GuildRaidIngameWeakpointAddBlockDamageRate = nameof(GuildRaidIngameWeakpointAddBlockDamageRate);
    public const string GuildRaidIngameWeakpointChangeTurn = nameof(GuildRaidIngameWeakpointChangeTurn);
    public const string GuildRaidIngameWeakpointParalyzeBlockHitCount = nameof(GuildRaidIngameWeakpointParalyzeBlockHitCount);
    public const string GuildWarTimeOutLimitTime = nameof(GuildWarTimeOutLimitTime);
    public const string GuildWarTimeOutUiOnTime = nameof(GuildWarTimeOutUiOnTime);
    /// <summary>
    /// Written TopHoner, while the keys of the top honor further down begin with TopHonor. The
    /// letters are the key, so the row in the table has to be spelled exactly like this, and a
    /// search for TopHonor misses it.
    /// </summary>
    public const string TopHonerBattleTimeOver = nameof(TopHonerBattleTimeOver);

    // Battle power, growth and the words for the speed of skills.
    public const string ConstFactorCombatPowerAtk = nameof(ConstFactorCombatPowerAtk);
    public const string ConstFactorCombatPowerDef = nameof(ConstFactorCombatPowerDef);
    public const string ConstFactorCombatPowerHp = nameof(ConstFactorCombatPowerHp);
    public const string ConstFactorCombatPowerAwaken = nameof(ConstFactorCombatPowerAwaken);
    /// <summary>
    /// The last of the battle power keys that stand alone. The parts that depend on stars or skill
    /// levels have one key for each step, made by ConstFactorCombatPowerStar,
    /// ConstFactorCombatPowerActiveLevel and ConstFactorCombatPowerPassive.
    /// </summary>
    public const string ConstFactorCombatPowerEquipmentSkill = nameof(ConstFactorCombatPowerEquipmentSkill);
    public const string HeroPromoteAddStatHp = nameof(HeroPromoteAddStatHp);
    public const string HeroPromoteAddStatAtk = nameof(HeroPromoteAddStatAtk);
    public const string HeroPromoteAddStatDef = nameof(HeroPromoteAddStatDef);
    public const string HeroPromoteAddStatCriRate = nameof(HeroPromoteAddStatCriRate);
    public const string HeroPromoteAddStatCriDmg = nameof(HeroPromoteAddStatCriDmg);
    public const string HeroAwakeStatUpF2 = nameof(HeroAwakeStatUpF2);
    /// <summary>
    /// Starts five pairs, a Min and a Max for each word from VeryFast to VerySlow, ten keys in all.
    /// A sixth word needs two more constants; both then enter All through reflection, and the table
    /// must have a row for each.
    /// </summary>
    public const string MaxManaVeryFastMin = nameof(MaxManaVeryFastMin);
    public const string MaxManaVeryFastMax = nameof(MaxManaVeryFastMax);
    public const string MaxManaFastMin = nameof(MaxManaFastMin);
    public const string MaxManaFastMax = nameof(MaxManaFastMax);
    public const string MaxManaNormalMin = nameof(MaxManaNormalMin);
    public const string MaxManaNormalMax = nameof(MaxManaNormalMax);
    public const string MaxManaSlowMin = nameof(MaxManaSlowMin);
    public const string MaxManaSlowMax = nameof(MaxManaSlowMax);
    public const string MaxManaVerySlowMin = nameof(MaxManaVerySlowMin);
    public const string MaxManaVerySlowMax = nameof(MaxManaVerySlowMax);

    // Heroes, items and the user.
    public const string HeroPromoteExpandLevel = nameof(HeroPromoteExpandLevel);
    public const string EquipmentReleaseLevel = nameof(EquipmentReleaseLevel);
    /// <summary>
    /// A cost takes two settings, one for what is paid and one for how much. The second ends in
    /// Amount here but in Value for Change_User_Nickname_Cost_Value and GuildFoundCostValue, so it
    /// cannot be derived from the first.
    /// </summary>
    public const string ResetCostData_EquipCostId = nameof(ResetCostData_EquipCostId);
    public const string ResetCostData_EquipCostAmount = nameof(ResetCostData_EquipCostAmount);
    public const string ConsumableBoxMaxUseCount = nameof(ConsumableBoxMaxUseCount);
    public const string ConsumableSelectBoxMaxUseCount = nameof(ConsumableSelectBoxMaxUseCount);
    public const string FastAutoRewardMaxUseCount = nameof(FastAutoRewardMaxUseCount);
    public const string Change_User_Nickname_Cost_Id = nameof(Change_User_Nickname_Cost_Id);
    public const string Change_User_Nickname_Cost_Value = nameof(Change_User_Nickname_Cost_Value);
    public const string Tutorial_First_Slot_Unit_Id = nameof(Tutorial_First_Slot_Unit_Id);
    public const string Tutorial_Team_Select_First_Unit_Id = nameof(Tutorial_Team_Select_First_Unit_Id);
    public const string Clown_Curse_Max = nameof(Clown_Curse_Max);

    // Guild.
    public const string GuildRecommendationCount = nameof(GuildRecommendationCount);
    public const string GuildSearchCount = nameof(GuildSearchCount);
    public const string GuildFoundCostId = nameof(GuildFoundCostId);
    public const string GuildFoundCostValue = nameof(GuildFoundCostValue);
    public const string MaxGuildMember = nameof(MaxGuildMember);
    public const string GuildCommanderCount = nameof(GuildCommanderCount);
    public const string GuildApplicationMaxCount = nameof(GuildApplicationMaxCount);
    public const string GuildAttendanceDefaultCount = nameof(GuildAttendanceDefaultCount);
    public const string GuildWarAddAttackTimeHours = nameof(GuildWarAddAttackTimeHours);
    /// <summary>
    /// Ends in Minute where GuildWarAddAttackTimeHours just above ends in Hours. The constants
    /// carry no unit besides the one in their names, so look at the ending before two durations of
    /// the guild war are added or compared.
    /// </summary>
    public const string GuildWarBattleReadyTimeMinute = nameof(GuildWarBattleReadyTimeMinute);
    public const string GuildWar_Admission_Restriction_Minute = nameof(GuildWar_Admission_Restriction_Minute);
    public const string GuildRaid_Admission_Restriction_Minute = nameof(GuildRaid_Admission_Restriction_Minute);
    public const string GuildRejoinWaitHours = nameof(GuildRejoinWaitHours);
    public const string GuildRaidCycleHours = nameof(GuildRaidCycleHours);
    public const string GuildRaidRestHours = nameof(GuildRaidRestHours);
    public const string GuildWarCycleHours = nameof(GuildWarCycleHours);
    public const string GuildWarMatchingHours = nameof(GuildWarMatchingHours);
    public const string GuildWarWaitingHours = nameof(GuildWarWaitingHours);
    public const string GuildWarBattleHours = nameof(GuildWarBattleHours);
    public const string GuildWarMinMemberCount = nameof(GuildWarMinMemberCount);
    public const string GuildWarAttackCount = nameof(GuildWarAttackCount);
    public const string GuildWarAddAttackCount = nameof(GuildWarAddAttackCount);
    public const string GuildWarRegenTimeMinute = nameof(GuildWarRegenTimeMinute);
    public const string GuildWarDefenceHealthRate = nameof(GuildWarDefenceHealthRate);
    public const string GuildRankPointPerPower = nameof(GuildRankPointPerPower);
    public const string GuildRankPointPerWarPoint = nameof(GuildRankPointPerWarPoint);
    public const string GuildRankPointPerRaidLevel = nameof(GuildRankPointPerRaidLevel);

    // Lobby, shops, events and chat.
    public const string ChattingDelayTimeSeconds = nameof(ChattingDelayTimeSeconds);
    public const string EchoScreenReadyTime = nameof(EchoScreenReadyTime);
    public const string AdvertisingMaxCount = nameof(AdvertisingMaxCount);
    public const string CountryCode = nameof(CountryCode);
    /// <summary>
    /// The three endings KR, JP and CA are written out as constants. Another ending has no key
    /// until a constant is added for it, and a name composed at run time would not be listed by
    /// All.
    /// </summary>
    public const string PackageEfficiencyOpen_KR = nameof(PackageEfficiencyOpen_KR);
    public const string PackageEfficiencyOpen_JP = nameof(PackageEfficiencyOpen_JP);
    public const string PackageEfficiencyOpen_CA = nameof(PackageEfficiencyOpen_CA);
    /// <summary>
    /// The 1 belongs to the identifier. Unlike the numbered names at the end of the class, this one
    /// has no method and no range in All, so a second popup would need its own constant.
    /// </summary>
    public const string Review_Popup_1 = nameof(Review_Popup_1);
    public const string TavernHeroSaleDay = nameof(TavernHeroSaleDay);
    public const string TavernHelperSaleDay = nameof(TavernHelperSaleDay);
    public const string Packageshop_Trigger_MaxCount = nameof(Packageshop_Trigger_MaxCount);
    public const string Seasonpass_PackageShop_EndDate_NoticeTime = nameof(Seasonpass_PackageShop_EndDate_NoticeTime);
    public const string Advent_Admission_Restriction_Minute = nameof(Advent_Admission_Restriction_Minute);
    /// <summary>
    /// Has no underscores, while Advent_Admission_Restriction_Minute above has them. Underscores
    /// are part of the key, so making the two styles alike would change what is looked up.
    /// </summary>
    public const string MiniGameAdmissionRestrictionMinute = nameof(MiniGameAdmissionRestrictionMinute);
    public const string MiniGameFindWayFailControlSecond = nameof(MiniGameFindWayFailControlSecond);
    public const string MiniGameFindWayFeverAppearMinimiIntervalValue = nameof(MiniGameFindWayFeverAppearMinimiIntervalValue);

    // The league and the top honor.
    public const string LeagueRestHours = nameof(LeagueRestHours);
    public const string LeagueSeasonDropCount = nameof(LeagueSeasonDropCount);
    public const string LeagueMasterMatchCount = nameof(LeagueMasterMatchCount);
    public const string LeagueRatingStart = nameof(LeagueRatingStart);
    public const string LeagueRatingMin = nameof(LeagueRatingMin);
    public const string LeagueRatingMax = nameof(LeagueRatingMax);
    public const string TopHonorPrepareHours = nameof(TopHonorPrepareHours);
    public const string TopHonorLeagueHours = nameof(TopHonorLeagueHours);
    public const string TopHonorBettingHours = nameof(TopHonorBettingHours);
    public const string TopHonorRoundHours = nameof(TopHonorRoundHours);
    public const string TopHonorBanCount = nameof(TopHonorBanCount);
    public const string TopHonorRewardGroupId = nameof(TopHonorRewardGroupId);
    public const string TopHonorStartPoint = nameof(TopHonorStartPoint);
    public const string TopHonorWinPoint = nameof(TopHonorWinPoint);
    public const string TopHonorWinBonusPoint = nameof(TopHonorWinBonusPoint);
    public const string TopHonorLosePoint = nameof(TopHonorLosePoint);
    public const string TopHonorDefencePoint = nameof(TopHonorDefencePoint);
    public const string TopHonorTournamentPoint = nameof(TopHonorTournamentPoint);
    public const string TopHonorTournamentClearPercent = nameof(TopHonorTournamentClearPercent);

    // Score of the challenge tower.
    public const string TowerRakingMaxVictoryConditions = nameof(TowerRakingMaxVictoryConditions);
    /// <summary>
    /// The three numbered conditions begin with TowerRakinScoreg, not with the TowerRaking of their
    /// neighbours. The table is asked for exactly these letters, and a search by the common
    /// beginning has to stop at TowerRakin to find them all.
    /// </summary>
    public const string TowerRakinScoregVictoryConditions1 = nameof(TowerRakinScoregVictoryConditions1);
    public const string TowerRakinScoregVictoryConditions2 = nameof(TowerRakinScoregVictoryConditions2);
    public const string TowerRakinScoregVictoryConditions3 = nameof(TowerRakinScoregVictoryConditions3);
    public const string TowerRakingMaxScoreClearTurn = nameof(TowerRakingMaxScoreClearTurn);
    public const string TowerRakingBaseScoreClearTurn = nameof(TowerRakingBaseScoreClearTurn);
    public const string TowerRakingModificationScoreClearTurn = nameof(TowerRakingModificationScoreClearTurn);
    public const string TowerRakingMaxScoreCombo = nameof(TowerRakingMaxScoreCombo);
    public const string TowerRakingBaseScoreCombo = nameof(TowerRakingBaseScoreCombo);
    public const string TowerRakingModificationScoreCombo = nameof(TowerRakingModificationScoreCombo);
    public const string TowerRakingMaxScoreHeal = nameof(TowerRakingMaxScoreHeal);
    public const string TowerRakingBaseScoreHeal = nameof(TowerRakingBaseScoreHeal);
    public const string TowerRakingModificationScoreHeal = nameof(TowerRakingModificationScoreHeal);
    /// <summary>
    /// Clear turn, combo and heal each have a Max, a Base and a Modification key. Team power has no
    /// Base key, and its Max key lacks the word Score, so the names of the four parts cannot be
    /// built from one pattern.
    /// </summary>
    public const string TowerRakingMaxTeamPower = nameof(TowerRakingMaxTeamPower);
    public const string TowerRakingModificationScoreTeamPower = nameof(TowerRakingModificationScoreTeamPower);

    // When the tower and the islands start over.
    public const string TowerSeasonDays = nameof(TowerSeasonDays);
    public const string TowerConquerRewardId = nameof(TowerConquerRewardId);
    public const string SkyIslandCycleDays = nameof(SkyIslandCycleDays);

    // The days, mails and score of the advent.
    public const string AdventScoutingDays = nameof(AdventScoutingDays);
    public const string AdventBattleDays = nameof(AdventBattleDays);
    public const string AdventRewardDays = nameof(AdventRewardDays);
    public const string AdventRestDays = nameof(AdventRestDays);
    public const string AdventLateEvery = nameof(AdventLateEvery);
    public const string AdventLateDays = nameof(AdventLateDays);
    public const string AdventAnnounceDays = nameof(AdventAnnounceDays);
    public const string AdventLockMinutes = nameof(AdventLockMinutes);
    public const string AdventLeftoverMailId = nameof(AdventLeftoverMailId);
    public const string AdventDailyMailId = nameof(AdventDailyMailId);
    public const string AdventPointsPerLevel = nameof(AdventPointsPerLevel);
    /// <summary>
    /// Turns and attacks each have a Par key beside their PointsPer key. Level and combo have only
    /// the PointsPer key, so code that treats the four alike would ask for a Par setting that has
    /// no name here.
    /// </summary>
    public const string AdventParTurns = nameof(AdventParTurns);
    public const string AdventPointsPerTurn = nameof(AdventPointsPerTurn);
    public const string AdventParAttacks = nameof(AdventParAttacks);
    public const string AdventPointsPerAttack = nameof(AdventPointsPerAttack);
    public const string AdventPointsPerCombo = nameof(AdventPointsPerCombo);
    /// <summary>
    /// The ratio is turned round in this name: it counts what is restored for a point, while the
    /// PointsPer keys count points for one level, turn, attack or combo. Mind the direction when
    /// they meet in one formula.
    /// </summary>
    public const string AdventRestorePerPoint = nameof(AdventRestorePerPoint);
    public const string AdventMostBonusPoints = nameof(AdventMostBonusPoints);

    // Expeditions and the flea market.
    public const string Expedition_Slot_Count = nameof(Expedition_Slot_Count);
    public const string Expedition_Reset_Minute = nameof(Expedition_Reset_Minute);
    public const string Expedition_Currency = nameof(Expedition_Currency);
    public const string FastAutoReward_GetTime = nameof(FastAutoReward_GetTime);
    /// <summary>
    /// Not the same key as FastAutoRewardMaxUseCount, which is a setting of its own. This one tells
    /// how many names FastAutoReward_Cost_Count is good for: with a value of 3 there are three
    /// prices.
    /// </summary>
    public const string FastAutoReward_MaxCount = nameof(FastAutoReward_MaxCount);
    public const string Flea_Market_Customer_Visit_Second_Range_Min = nameof(Flea_Market_Customer_Visit_Second_Range_Min);
    public const string Flea_Market_Customer_Visit_Second_Range_Max = nameof(Flea_Market_Customer_Visit_Second_Range_Max);
    /// <summary>
    /// Differs from the pair above only by the word Commission in the middle. Each of the three
    /// ranges in this group needs both its Min and its Max, so take care not to mix ends of
    /// different pairs.
    /// </summary>
    public const string Flea_Market_Customer_Visit_Commission_Second_Range_Min = nameof(Flea_Market_Customer_Visit_Commission_Second_Range_Min);
    public const string Flea_Market_Customer_Visit_Commission_Second_Range_Max = nameof(Flea_Market_Customer_Visit_Commission_Second_Range_Max);
    public const string Flea_Market_Customer_Seller_Animation_Second_Range_Min = nameof(Flea_Market_Customer_Seller_Animation_Second_Range_Min);
    public const string Flea_Market_Customer_Seller_Animation_Second_Range_Max = nameof(Flea_Market_Customer_Seller_Animation_Second_Range_Max);

    /// <summary>Every name. A setting that is missing from the table ends the battle or the page that asks for it.</summary>
    public static IEnumerable<string> All =>
    [
        .. typeof(ConstantKeys).GetFields(BindingFlags.Public | BindingFlags.Static).Select(constant => constant.Name),
        .. Enumerable.Range(1, 5).Select(ConstFactorBlockDmgRateHeroNmb),
        .. Enumerable.Range(2, 4).Select(FirstBoardBlockNumberLimitHero),
        .. Enumerable.Range(1, 6).Select(ConstFactorCombatPowerStar),
        .. Enumerable.Range(1, 9).Select(ConstFactorCombatPowerActiveLevel),
        .. Enumerable.Range(1, 9).Select(ConstFactorCombatPowerPassive),
        .. Enumerable.Range(1, 6).Select(HeroBaseMaxLevelStar),
        .. Enumerable.Range(1, 6).Select(MaxSoulStoneCount_Star),
        .. Enum.GetValues<ExpeditionGrade>().Select(Expedition_RewardGrade),
        .. Enum.GetValues<ExpeditionGrade>().Select(Expedition_Diary_Count),
        .. Enumerable.Range(1, 3).Select(Expedition_Satisfied_Bonus_Reward_Step),
    ];

    /// <summary>The share of its attack that each hero brings into a block hit, by how many heroes attack.</summary>
    public static string ConstFactorBlockDmgRateHeroNmb(int attackers) => $"ConstFactorBlockDmgRateHeroNmb{attackers}";

    /// <summary>How many blocks of a colour the first board may have, by how many heroes the team has, from 2.</summary>
    public static string FirstBoardBlockNumberLimitHero(int heroes) => $"FirstBoardBlockNumberLimitHero{heroes}";

    /// <summary>
    /// Appends the star without a separator: 3 gives ConstFactorCombatPowerStar3. All lists the
    /// stars 1 to 6; any other number still gives a name, but one that All does not contain.
    /// </summary>
    public static string ConstFactorCombatPowerStar(int star) => $"ConstFactorCombatPowerStar{star}";

    /// <summary>
    /// All calls this for the levels 1 to 9, as the second argument of Enumerable.Range is a count
    /// and not an end. For FirstBoardBlockNumberLimitHero the same rule makes Range(2, 4) the
    /// numbers 2, 3, 4 and 5.
    /// </summary>
    public static string ConstFactorCombatPowerActiveLevel(int level) => $"ConstFactorCombatPowerActiveLevel{level}";

    /// <summary>
    /// The number is a level as for the active skill, but the name leaves out the word Level: level
    /// 4 gives ConstFactorCombatPowerPassive4.
    /// </summary>
    public static string ConstFactorCombatPowerPassive(int level) => $"ConstFactorCombatPowerPassive{level}";

    /// <summary>
    /// Listed in All for the stars 1 to 6. If a seventh star is added, widen this range together
    /// with those of ConstFactorCombatPowerStar and MaxSoulStoneCount_Star, which also end at 6.
    /// </summary>
    public static string HeroBaseMaxLevelStar(int star) => $"HeroBaseMaxLevelStar{star}";

    /// <summary>
    /// The underscore stands before Star and none before the number, so 5 gives
    /// MaxSoulStoneCount_Star5.
    /// </summary>
    public static string MaxSoulStoneCount_Star(int star) => $"MaxSoulStoneCount_Star{star}";

    /// <summary>
    /// Appends the name of the enum member, not its number, so renaming a member of ExpeditionGrade
    /// changes the key as well. A value without a member would be written as its number.
    /// </summary>
    public static string Expedition_RewardGrade(ExpeditionGrade grade) => $"Expedition_RewardGrade_{grade}";

    /// <summary>
    /// All takes the grades from the enum itself, here and for Expedition_RewardGrade. A new grade
    /// thus adds two names at once, and the table needs a row for both.
    /// </summary>
    public static string Expedition_Diary_Count(ExpeditionGrade grade) => $"Expedition_Diary_Count_{grade}";

    /// <summary>
    /// Here an underscore does stand before the number: step 2 gives
    /// Expedition_Satisfied_Bonus_Reward_Step_2. All lists the steps 1 to 3, so a fourth step needs
    /// a wider range there.
    /// </summary>
    public static string Expedition_Satisfied_Bonus_Reward_Step(int step) => $"Expedition_Satisfied_Bonus_Reward_Step_{step}";

    /// <summary>The price of the first, second ... fast collection of a day, as many as <see cref="FastAutoReward_MaxCount"/> says.</summary>
    public static string FastAutoReward_Cost_Count(int count) => $"FastAutoReward_Cost_Count{count}";
}
