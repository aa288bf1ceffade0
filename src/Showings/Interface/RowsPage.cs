using System.Numerics;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Interface;

/// <summary>Rows of lists side by side, each kind below its name, filled with what the tables hold.</summary>
public sealed class RowsPage : Component
{
    public const string Path = "Gallery/Rows/";

    [Bind] private Text _txtTitle;
    [Bind] private Text _txtName;
    [Bind] private Grid _cells;
    [Bind] private Column _lines;

    /// <summary>Builds a page below the parent.</summary>
    public static void Open(string name, GameObject parent)
    {
        var page = LayoutLibrary.Load("Showings/Interface/Rows").Create<RowsPage>(parent);
        page._txtTitle.Value = name;
        foreach (var (layout, records) in RowExamples.All[name]()) page.Add(layout, records);
    }

    private void Add(string layout, IReadOnlyList<ListItem.ListItemData> records)
    {
        var sections = _txtName.GameObject.Parent!;
        var name = _txtName.GameObject.Copy(sections);
        name.SetActive(true);
        name.Get<Text>()!.Value = layout;
        var template = LayoutLibrary.Load(layout);
        // Rows that are as wide as their list stand below each other, all others side by side.
        var first = template.Create(sections);
        bool isLine = first.Transform.AnchorMin.X != first.Transform.AnchorMax.X;
        var size = first.Transform.Size;
        first.DestroyNow();
        var parent = isLine ? _lines.Copy(sections).GameObject : CopyCells(sections, size);
        parent.SetActive(true);
        foreach (var record in records) template.Create<ListItem>(parent).UpdateView(record);
    }

    private GameObject CopyCells(GameObject sections, Vector2 size)
    {
        var cells = _cells.Copy(sections);
        cells.CellSize = size;
        cells.Columns = Math.Max(1, (int)((sections.Transform.Width - sections.Get<Column>()!.Padding.Z + cells.Spacing.X) / (size.X + cells.Spacing.X)));
        return cells.GameObject;
    }
}
