using QvMetaTable.Tables.Client;

namespace Game.Stories;

/// <summary>An effect that shows what its page says.</summary>
public interface IStoryFxSetData
{
    void SetData(StorySystemData data);
}
