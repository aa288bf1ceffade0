/*
 * Fills a name, a line and a figure from a page's row once StoryView has created the effect; the
 * base class times the wait.
 */
using Game.Services.Texts;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables.Client;

namespace Game.Stories;

/// <summary>Presents somebody who enters the story.</summary>
public sealed class StoryFxNewHero : StoryFxLength, IStoryFxSetData
{
    [Bind] private Text _txtCharacterName;
    [Bind] private SkeletonGraphic _sgCharacter;
    [Bind] private Text _txtScriptBody;

    public void SetData(StorySystemData data)
    {
        _txtCharacterName.Value = StoryTalkBox.ReplacePlayerName(LocalText.GetString(data.StrTitle));
        _txtScriptBody.Value = StoryTalkBox.ReplacePlayerName(LocalText.GetScriptString(data.ScriptBody));
        // A new figure remembers nobody, so an id above 0 is set up.
        StoryFigure.InStory(_sgCharacter).Show(data.CharSpineId, data.SpineStartAnimation, null);
    }
}
