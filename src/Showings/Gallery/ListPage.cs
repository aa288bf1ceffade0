/*
 * Sets up two lists of Count entries over a much smaller stock of icons. Both take their pictures
 * from IconAt, which repeats the icons, and differ in offset and caption.
 */
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Showings.Gallery;

/// <summary>Fills a list and a grid with more things than anybody will scroll through.</summary>
public sealed class ListPage : Component
{
    private const int Count = 10_000;
    private const string Items = "itemicon_li_";

    [Bind] private ListView _rows;
    [Bind] private ListView _cells;

    protected override void OnStarted()
    {
        Sprite[] icons = [.. IconCell.Named("icons", Items)];
        // IconAt takes a remainder by this length, so an empty atlas must end here.
        if (icons.Length == 0) return;
        // Steps of 37 keep neighbours apart: with 100 icons, index 3 gives 111 % 100 = 11 and
        // index 4 gives 48.
        Sprite IconAt(int index) => icons[index * 37 % icons.Length];

        _rows.Init<IconCell>(Count, (row, index) => row.Show(IconAt(index + 3), Captions.Of(IconAt(index + 3).Name[Items.Length..])));
        _rows.Refill();
        _cells.Init<IconCell>(Count, (cell, index) => cell.Show(IconAt(index + 40), $"{index + 1}"));
        _cells.Refill();
    }
}
