/*
 * Shows a fate's figures, title and story text; SetData does it all and is called as the page
 * opens.
 */
using Game.Services.Texts;
using Game.Ui.Pages;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Fates;

/// <summary>The story behind a fate, to be read in peace.</summary>
public sealed class FateStoryPage : FateFigurePage
{
    [Bind] private ScrollView _scroll;
    [Bind] private Text _txtStory;

    public override PageId GetId() => PageId.FateStory;

    public void SetData(FateData fate)
    {
        ShowFate(fate);
        _txtStory.Value = LocalText.GetScriptString(fate.ScriptStory);
        // Starts the reading at the top, wherever the scroll stood before.
        _scroll.Offset = default;
    }
}
