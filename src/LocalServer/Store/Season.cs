using QvMetaTable.Tables;

namespace LocalServer.Store;

/// <summary>One run of the season pass. Rows come back; the <paramref name="Number"/> never does, so progress is kept by it.</summary>
internal sealed record Season(int Number, SeasonPassData Row, Period Period);
