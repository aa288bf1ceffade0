/*
 * Holds the tuning values as public fields with defaults, so a new instance is usable at once and
 * a presentation can overwrite single values. CopyFrom finds the fields by reflection: a public
 * field added here is carried over without more work, while a property or a private field would be
 * left out, and a public constant would make the copy fail. The few methods of the class derive
 * their results from the current values at each call, so a change takes effect with the next one.
 */
using QvValues;

namespace QvCore.Puzzle.Module;

/// <summary>
/// How long falls, swaps, merges and effects take, in seconds, and how effects look. The block rules read some of the times to give
/// their events a delay; the outcome of a game never depends on them. A presentation hands the puzzle its own values.
/// </summary>
public partial class QvPuzzlePropertyData
{
    /// <summary>
    /// InitDebugInfo switches this flag and the three below off again. A new debug flag must be
    /// added there by hand, unlike in CopyFrom, which picks up public fields by itself.
    /// </summary>
    public bool m_DebugShowFulldownNumber;
    public bool m_RenderBlockFullStepDownDebugMode;
    public bool m_RenderBlockFullStepDownDebugModeUseOriginalTurn;
    public bool m_ShowFulldownLog;
    public float m_BlockTurnEndEmotionRenderDelayTime = 0.1f;
    public float m_BlockFulldownstepFreezeTime = 0.08f;
    public float m_BlockFulldownstepEndFreezeTime = 0.08f;
    public float m_BlockSwapSuccessEndFreezeTime = 0.02f;
    public float m_BlockFulldownstepBounceTotalTime = 1.35f;
    public float m_BlockFulldownstepBounceTotalHeight = 10;
    /// <summary>
    /// Starts as a linear curve, not null. After CopyFrom both instances refer to the same curve,
    /// so assign a new one to change only one of them.
    /// </summary>
    public Curve m_BlockFulldownstepBounceHeightAnim = Curve.Linear();
    public float m_BlockFulldownAlphaDuration = 0.1f;
    public Curve m_BlockFulldownAlphaCurve = Curve.Linear();
    /// <summary>
    /// Multiplied by the number of falls in GetBlockFulldownstepAddTimeScalePerFulldown: 10 falls
    /// give 0.15.
    /// </summary>
    public float m_BlockFulldownstepAddTimeScalePerFulldown = 0.015f;
    /// <summary>
    /// The ceiling for that product. With these defaults 16 falls still give 0.24, while 17 would
    /// give 0.255 and are held at 0.25.
    /// </summary>
    public float m_BlockFulldownstepMaxAddTimeScalePerFulldown = 0.25f;
    public float m_BlockFulldownstepGravity = 1.5f;
    public float m_BlockFulldownstepMoveSecondPerTurn = 0.16f;
    public float m_BlockFulldownstepDiagonalPow = 1;
    public float m_BlockFulldownStraightPowFactor = 1.9f;
    public float m_BlockShuffleDirectDelayTime = 0.6f;
    public float m_BlockSwapMoveTime = 0.2f;
    public float m_BlockSwapFailedMoveTime = 0.3f;
    public float m_BlockSwapReserveMoveTime = 0.25f;
    public float m_BlockSwapReserveMoveFactor = 35;
    public float m_BlockSwapFailedMoveFactor = 78;
    public float m_BlockShuffleMoveToCenterTime = 10;
    public float m_BlockShuffleMoveToDestTime = 1.8f;
    public float m_BlockShuffleMoveToDestDelayTime = 0.25f;
    public float m_BlockShuffleMoveInterval = 0.002f;
    public float m_BlockShuffleMoveIntervalWeight = 0.001f;
    public float m_BlockShuffleMoveIntervalMaxWeight = 0.011f;
    public float m_BlockSwapMoveMaxScale = 1.6f;
    public Curve m_BlockShuffleMoveAnim = Curve.Linear();
    public float m_BlockIdleAnimationStartTime = 2;
    /// <summary>
    /// Read as seconds, like the other times, this bound and the next lie about 2.8 and 27.8 hours
    /// away.
    /// </summary>
    public float m_BlockEmotionAnimationStartTimeMin = 10003.9f;
    public float m_BlockEmotionAnimationStartTimeMax = 100016;
    /// <summary>
    /// Has no initial value and so starts at 0, which means no delay.
    /// </summary>
    public float m_MakeSpecialBlockStartDelayTime;
    public float m_MakeSpecialBlockMoveTime = 0.08f;
    public float m_MakeSpecialBlockMoveSpriteBlockAlpha = 0.8f;
    public float m_MakeSpecialBlockMoveSpriteDestroyAlpha = 0.25f;
    public float m_ChangeSpecialBlockProcessDelayTime = 0.2f;
    public float m_ChangeRandomSpecialBlockMoveTime = 0.2f;
    public float m_CandyBlockDestroyDelayTime = 1;
    public float m_CandyBlockDirectionPerTime = 0.16f;
    public float m_CandyBlockDirectionPerTimeAcceleration = 0.008f;
    public float m_CandyDirectEndDelayTimeForEffect = 0.9f;
    public float m_CandyxCandyDirectIntervalByDistance = 0.08f;
    /// <summary>
    /// The first part of a merge's duration. GetTotalMergeDirectTime adds it to the time below, so
    /// the defaults make 0.2 + 0.9 = 1.1 seconds, and changing either one moves the total.
    /// </summary>
    public float m_SpecialBlockMergeSwapTime = 0.2f;
    public float m_SpecialBlockMergeDirectionTime = 0.9f;
    public float m_StripeDestroyIntervalPerBlock = 0.06f;
    public float m_StripeBombStartTime = 0.5f;
    public int m_DestroySpecialBlockDirectPerSpecialBlockCount = 100;
    public float m_DestroySpecialBlockDirectTimeIntervalPerBlock = 0.25f;
    /// <summary>
    /// Indexed by the distance of a colour from BlockType.Red, so the entries must follow the order
    /// of that enum, with red at index 0. GetEffectBlockTypeColor answers white for an index
    /// outside the list, so a shorter list does not fail. CopyFrom hands over the list itself: an
    /// entry changed in place changes for both instances.
    /// </summary>
    public List<Color> m_EffectBlockTypeColorList = [Color.White, Color.White, Color.White, Color.White, Color.White];
    public Curve m_BlockVirtualEffectAnimation = Curve.Linear();
    public float m_BlockVirtualUnbeatableGimmickAdjustFactor = 0.414f;
    public float m_BlockVirtualEffectDuration = 0.8f;
    public float m_BlockVirtualEffectDistanceInterval = 0.07f;
    public float m_BlockVirtualEffectShockWaveInterval = 0.11f;
    public int m_BlockVirtualEffectCircleDistance = 3;
    public float m_BlockCircleVirtualEffectFactor = 0.1f;
    public float m_BlockVirtualEffectDistanceFactor = 1.7f;
    /// <summary>
    /// Starts at 0, unlike the factors around it, so a product with it is 0 until a value is set.
    /// </summary>
    public float m_BlockVirtualEffectStripeDistanceFactor;
    public int m_BlockVirtualEffectAroundDistance = 3;
    public float m_BlockAroundVirtualEffectFactor = 1;
    public int m_BlockVirtualEffectAroundExDistance = 5;
    public float m_BlockAroundExVirtualEffectFactor = 2.5f;
    public int m_BlockVirtualEffectStripeXDistance = 3;
    public float m_BlockStripeXVirtualEffectFactor = 0.25f;
    public int m_BlockVirtualEffectStripeYDistance = 3;
    public float m_BlockStripeYVirtualEffectFactor = 0.25f;
    public float m_BlockVirtualEffectStripeExFactor = 1.5f;
    public Curve m_BlockVirtualScaleEffectAnimation = Curve.Linear();
    public float m_BlockVirtualScaleEffectDuration = 0.8f;
    public float m_BlockVirtualScaleEffectDistanceInterval = 0.07f;
    public float m_BlockVirtualScaleEffectShockWaveInterval = 0.11f;
    public float m_BlockCircleVirtualScaleEffectFactor = 0.1f;
    public float m_BlockAroundVirtualScaleEffectFactor = 0.6f;
    public float m_BlockAroundExVirtualScaleEffectFactor = 1.2f;
    public float m_BlockStripeXVirtualScaleEffectFactor = 0.15f;
    public float m_BlockStripeYVirtualScaleEffectFactor = 0.15f;
    /// <summary>
    /// This curve and the two below may be null and are so until someone sets them, while the other
    /// curves start as linear ones. Code that evaluates them has to allow for null.
    /// </summary>
    public Curve? m_CommonBezierMoveTimeAnim;
    public Curve? m_CommonBezierMoveScaleAnim;
    public Curve? m_CommonBezierRotationAnim;
    public float m_CommonBezierMoveCurveFactor = 0.1f;
    public float m_CommonBezierMoveDuration = 1;
    public Color m_CellBGColor;
    public float m_SoundNextPlayDelayTime = 0.05f;
    public float m_GimmickExcutionDamageDelay = 0.0333f;
    public float m_GimmickExcutionDelayOnInstall = 0.2f;
    /// <summary>
    /// Counts per block, so the total delay grows with their number: at the default, three blocks
    /// make 1.5 seconds.
    /// </summary>
    public float m_GimmickDecreseTurnExcuteDelayPerBlock = 0.5f;

    /// <summary>Between the last action of a gimmick and the moment in which all counters fall.</summary>
    public float m_GimmickTurnEndPause = 0.4f;
}
