using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Chats;

/// <summary>A place to talk, among others. The one that is looked at stands out.</summary>
public abstract class ChannelListItemBase : ListItem
{
    [Bind] private Text[] _txtNames = [];
    [Bind] private GameObject[] _goSelecteds = [];
    [Bind] private GameObject[] _goUnselecteds = [];

    public void SetSelected(bool isSelected)
    {
        foreach (var part in _goSelecteds) part.SetActive(isSelected);
        foreach (var part in _goUnselecteds) part.SetActive(!isSelected);
    }

    protected void ShowName(string name)
    {
        foreach (var text in _txtNames) text.Value = name;
    }
}
