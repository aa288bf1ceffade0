using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Popups;

/// <summary>A section of a guide. It is as high as its text.</summary>
public sealed class GuideDesc : Component
{
    [Bind] private Text _txtTitle;
    [Bind] private Text _txtBody;

    public void SetData(string title, string body)
    {
        _txtTitle.Value = title;
        _txtBody.Value = body;
    }
}
