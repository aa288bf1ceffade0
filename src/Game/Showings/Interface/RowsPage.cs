using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Showings.Interface;

/// <summary>Rows of lists side by side, each kind below its name, filled with what the tables hold.</summary>
public sealed class RowsPage : Component
{
    public const string Path = "Gallery/Rows/";

    [Bind] private Text _txtTitle;
    [Bind] private Text _txtName;
    [Bind] private Grid _cells;

    /// <summary>Builds a page below the parent.</summary>
    public static void Open(string name, GameObject parent)
    {
        var page = LayoutLibrary.Load("Showings/Interface/Rows").Create<RowsPage>(parent);
        page._txtTitle.Value = name;
        foreach (var (layout, records) in RowExamples.All[name]()) page.Add(layout, records);
    }

    private void Add(string layout, IReadOnlyList<ListItem.ListItemData> records)
    {
        var sections = _txtName.GameObject.Parent;
        var name = _txtName.GameObject.Copy(sections);
        var cells = _cells.GameObject.Copy(sections);
        name.SetActive(true);
        cells.SetActive(true);
        name.Get<Text>()!.Value = layout;
        foreach (var record in records)
        {
            var row = LayoutLibrary.Load(layout).Create<ListItem>(cells);
            if (cells.Get<Grid>() is { } grid) (grid.CellSize, grid.Columns) = (row.Transform.Size, Math.Max(1, (int)((cells.Transform.Width + grid.Spacing.X) / (row.Transform.Width + grid.Spacing.X))));
            row.UpdateView(record);
        }
    }
}
