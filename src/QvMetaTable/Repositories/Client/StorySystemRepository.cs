using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>The pages of the stories.</summary>
public sealed class StorySystemRepository : QvDictRepository<StorySystemData, int>
{
    public override string TableFileName => "story_system_data";

    protected override int KeySelector(StorySystemData row) => row.Id;
}
