using QvCore.Puzzle.Module;
using QvValues;

namespace Game.Board;

/// <summary>
/// How the board feels: every time, height and colour in which the game differs from the plain values of the rules.
/// The rules get them with the puzzle; they never change while the game runs.
/// </summary>
public sealed class QvClientPuzzlePropertyData : QvPuzzlePropertyData
{
    private QvClientPuzzlePropertyData()
    {
        TuneSwaps();
        TuneFalls();
        TuneShuffles();
        TuneSpecials();
        TuneGimmicks();
        m_BlockEmotionAnimationStartTimeMin = 4;
        m_BlockEmotionAnimationStartTimeMax = 45;

        // Red, green, purple, yellow, blue.
        m_EffectBlockTypeColorList = [Color.Parse("#FF4D4F"), Color.Parse("#5FCB3A"), Color.Parse("#B45CF5"), Color.Parse("#FFD02E"), Color.Parse("#2FB0FF")];
    }

    public static QvClientPuzzlePropertyData Instance { get; } = new();

    private void TuneSwaps()
    {
        m_BlockSwapMoveTime = 0.16f;
        m_BlockSwapMoveMaxScale = 1.2f;
        m_BlockSwapSuccessEndFreezeTime = 0;
        m_BlockSwapFailedMoveTime = 0.3f;
        m_BlockSwapFailedMoveFactor = 42;
        m_BlockSwapReserveMoveTime = 0.22f;
        m_BlockSwapReserveMoveFactor = 22;
    }

    /// <summary>One cell takes 0.13 s and five take 0.3 s. Around an obstacle each takes 0.07 s.</summary>
    private void TuneFalls()
    {
        m_BlockFulldownstepFreezeTime = 0;
        m_BlockFulldownstepEndFreezeTime = 0.04f;
        m_BlockFulldownstepMoveSecondPerTurn = 0.07f;
        m_BlockFulldownstepGravity = 0.6f;
        m_BlockFulldownstepAddTimeScalePerFulldown = 0.04f;
        m_BlockFulldownstepBounceTotalTime = 0.45f;
        m_BlockFulldownAlphaDuration = 0.03f;
    }

    private void TuneShuffles()
    {
        m_BlockShuffleDirectDelayTime = 0.5f;
        m_BlockShuffleMoveToDestDelayTime = 0;
        m_BlockShuffleMoveToDestTime = 0.75f;
        m_BlockShuffleMoveInterval = 0.004f;
        m_BlockShuffleMoveIntervalWeight = 0;
        m_BlockShuffleMoveAnim = new Curve(new CurveKey(0, 0, 0, 0), new CurveKey(1, 1, 0, 0));
    }

    /// <summary>The player waits for these at the end of every turn, so guns fire in a volley and counters fall at once.</summary>
    private void TuneGimmicks()
    {
        m_GimmickDecreseTurnExcuteDelayPerBlock = 0.13f;
        m_GimmickTurnEndPause = 0.05f;
    }

    private void TuneSpecials()
    {
        m_MakeSpecialBlockStartDelayTime = 0.05f;
        m_MakeSpecialBlockMoveTime = 0.15f;
        m_SpecialBlockMergeSwapTime = 0.16f;
        m_CandyBlockDirectionPerTime = 0.046f;
        m_CandyBlockDirectionPerTimeAcceleration = 0.0012f;
        m_CandyBlockDestroyDelayTime = 0.16f;
        m_CandyDirectEndDelayTimeForEffect = 0.2f;

        // Together with the swap, a merge goes off after half a second. Its picture is as long.
        m_SpecialBlockMergeDirectionTime = 0.34f;
    }
}
