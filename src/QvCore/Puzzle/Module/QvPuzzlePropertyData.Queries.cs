using QvValues;

namespace QvCore.Puzzle.Module;

/// <summary>What follows from the values.</summary>
public partial class QvPuzzlePropertyData
{
    /// <summary>Takes over every value of another instance. Curves and colours are shared, not copied.</summary>
    public void CopyFrom(QvPuzzlePropertyData src)
    {
        foreach (System.Reflection.FieldInfo field in typeof(QvPuzzlePropertyData).GetFields()) field.SetValue(this, field.GetValue(src));
    }

    public void InitDebugInfo()
    {
        m_DebugShowFulldownNumber = false;
        m_RenderBlockFullStepDownDebugMode = false;
        m_RenderBlockFullStepDownDebugModeUseOriginalTurn = false;
        m_ShowFulldownLog = false;
    }

    /// <summary>How much faster the blocks fall after this many falls in one turn.</summary>
    public float GetBlockFulldownstepAddTimeScalePerFulldown(int mulFactor) =>
        Math.Min(m_BlockFulldownstepMaxAddTimeScalePerFulldown, m_BlockFulldownstepAddTimeScalePerFulldown * mulFactor);

    public float GetTotalMergeDirectTime() => m_SpecialBlockMergeDirectionTime + m_SpecialBlockMergeSwapTime;

    /// <summary>The colour of the effects on a block; white for a block without a colour.</summary>
    public Color GetEffectBlockTypeColor(BlockType blockType)
    {
        int index = blockType - BlockType.Red;
        return index >= 0 && index < m_EffectBlockTypeColorList.Count ? m_EffectBlockTypeColorList[index] : Color.White;
    }
}
