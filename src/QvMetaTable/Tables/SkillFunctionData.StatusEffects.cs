namespace QvMetaTable.Tables;

/// <content>The status effects as a list.</content>
public sealed partial class SkillFunctionData
{
    /// <summary>All five places, also the empty ones.</summary>
    public IEnumerable<(int Id, float[] Values, int Turn)> GetStatusEffects()
    {
        yield return (SE1ID, [SE1V1, SE1V2, SE1V3, SE1V4, SE1V5], SE1Turn);
        yield return (SE2ID, [SE2V1, SE2V2, SE2V3, SE2V4, SE2V5], SE2Turn);
        yield return (SE3ID, [SE3V1, SE3V2, SE3V3, SE3V4, SE3V5], SE3Turn);
        yield return (SE4ID, [SE4V1, SE4V2, SE4V3, SE4V4, SE4V5], SE4Turn);
        yield return (SE5ID, [SE5V1, SE5V2, SE5V3, SE5V4, SE5V5], SE5Turn);
    }
}
