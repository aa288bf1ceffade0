namespace QvApiModels.Advent;

/// <summary>The answer to POST /advent/raid/update.</summary>
public sealed class AdventRaidUpdateResponse;
