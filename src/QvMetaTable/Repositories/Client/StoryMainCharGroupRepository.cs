using QvMetaTable.Base;
using QvMetaTable.Tables.Client;

namespace QvMetaTable.Repositories.Client;

/// <summary>Who the stories are about. The game has no such table yet.</summary>
public sealed class StoryMainCharGroupRepository : QvDictRepository<StoryMainCharGroupData, int>
{
    public override string TableFileName => "story_main_char_group_data";

    protected override int KeySelector(StoryMainCharGroupData row) => row.Id;
}
