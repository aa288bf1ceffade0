using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>The books in which players see stories and films again.</summary>
public sealed class StoryReplayRepository : QvDictRepository<StoryReplayData, int>
{
    public override string TableFileName => "story_replay_data";

    protected override int KeySelector(StoryReplayData row) => row.Id;
}
