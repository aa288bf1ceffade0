/*
 * Runs all row examples of the gallery: each page must open without errors, a reused row must read
 * like a new one, and texts must have room in every language. RowExamples gives the page names
 * and, for each layout, its records; RowsPage opens a page under Root, and Step lets it fill
 * before anything is checked.
 */
using Game.Ui.Rows;
using QvEngine.Drawing;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using Showings.Interface;

namespace Game.Tests.Ui.Rows;

public sealed class GalleryRowTests : RowTest
{
    private const float ScreenHeight = 1000;

    /// <summary>
    /// Each page name becomes a test case of its own, so a failure names its page.
    /// </summary>
    public static TheoryData<string> Pages => [.. RowExamples.All.Keys];

    [Theory]
    [MemberData(nameof(Pages))]
    public void Every_row_of_the_gallery_fills_itself(string page)
    {
        RowsPage.Open(page, Root);
        Step(5);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Every_row_shows_any_record_after_any_other_as_a_new_row_would()
    {
        foreach (var (name, examples) in RowExamples.All)
        {
            foreach (var (layout, records) in examples())
            {
                // The examples carry the whole path, but Make is given only what follows the
                // folder: "UI/Rows/Event/X" becomes "Event/X".
                var used = Make<ListItem>(layout["UI/Rows/".Length..]);
                // Backwards and then forwards, so A, B, C ends on C, the record that the fresh row
                // shows.
                foreach (var record in records.Reverse().Concat(records)) used.UpdateView(record);
                var fresh = Make<ListItem>(layout["UI/Rows/".Length..]);
                fresh.UpdateView(records[^1]);
                // The store tells its prices a little later.
                Step(30);
                Assert.True(Texts(fresh).SequenceEqual(Texts(used)), $"{name}, {layout}: {string.Join(" | ", Texts(used))}, new: {string.Join(" | ", Texts(fresh))}");
                used.GameObject.DestroyNow();
                fresh.GameObject.DestroyNow();
            }
        }

        Assert.Empty(Errors);
    }

    /// <summary>Whatever the language: nothing is cut off, lies over something else or touches an edge.</summary>
    [Fact]
    public void All_texts_have_the_room_they_need()
    {
        var faults = new HashSet<string>();
        foreach (var language in Enum.GetValues<LocalizeType>())
        {
            // A language belongs to a stage, so the old stage is destroyed before the next one is
            // shown.
            Stage.GameObject.DestroyNow();
            InterfaceStage.Show(static _ => { }, language);
            foreach (string name in RowExamples.All.Keys)
            {
                RowsPage.Open(name, Root);
                Step(30);
                var list = Root.GetInChildren<ScrollView>()!;
                for (float top = 0; top < list.Content.Height; top += ScreenHeight)
                {
                    list.Offset = new(0, top);
                    Step(1);
                    faults.UnionWith(TextFit.FindFaults().Select(fault => $"{name} {language}: {fault}"));
                }

                // Leaves Root empty, so that the next search for a ScrollView finds the list of
                // the next page.
                Root.DestroyChildren();
            }
        }

        Assert.Equal("", string.Join('\n', faults));
    }
}
