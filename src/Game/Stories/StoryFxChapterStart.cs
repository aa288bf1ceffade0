/*
 * Fills two texts from a page's row when StoryView lays the effect over that page, while the base
 * class times the wait and shows the arrow.
 */
using Game.Services.Texts;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables.Client;

namespace Game.Stories;

/// <summary>The number and the name of a chapter that begins.</summary>
public sealed class StoryFxChapterStart : StoryFxLength, IStoryFxSetData
{
    [Bind] private Text _txtChapterNumber;
    [Bind] private Text _txtChapterName;

    public void SetData(StorySystemData data)
    {
        _txtChapterNumber.Value = LocalText.GetString(data.StrTitle);
        _txtChapterName.Value = LocalText.GetScriptString(data.ScriptBody);
    }
}
