using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Practice;

/// <summary>A sheet of keys with pictures over the practice board, of which the player takes one.</summary>
public sealed class PracticeChooser : Component
{
    [Bind] private Text _txtTitle;
    [Bind] private ScrollView _scroll;
    [Bind] private GameObject _keys;
    [Bind] private Button _key;

    public void Open(string title, IEnumerable<PracticeChoice> choices)
    {
        _txtTitle.Value = title;
        _keys.DestroyChildren();
        foreach (var choice in choices)
        {
            var key = _key.Copy(_keys);
            key.GameObject.Name = choice.Name;
            key.GameObject.SetActive(true);
            key.Text = choice.Title;
            key.GameObject.Find("icon")!.Get<Image>()!.Sprite = choice.Icon;
            key.Clicked += Close;
            key.Clicked += choice.Choose;
        }

        GameObject.SetActive(true);
        _scroll.Offset = default;
    }

    [Bind]
    public void Close() => GameObject.SetActive(false);
}
