using Game.Services.Assets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using Showings;

namespace Game.Tests;

public sealed class GalleryTests : PackageTest
{
    [Theory]
    [InlineData("tap Back")]
    [InlineData("key Back")]
    public void The_front_page_leads_to_the_puzzle_and_every_page_and_they_all_lead_back(string wayBack)
    {
        Assert.True(Showing.TryOpen(null, out _));
        var pages = LayoutLibrary.Paths.Where(static path => path.Split('/') is ["Gallery", not "Home"]).Select(static path => path.Split('/')[1]);
        foreach (string key in pages.Append("Play"))
        {
            Do($"tap {key}");
            Assert.False(IsShown("Play"), $"{key} did not open.");
            Snapshot.Take().Dispose();
            Do(wayBack);
            Assert.True(IsShown("Play") && !IsShown("Back"), $"{key} did not close.");
        }

        Assert.Single(Scenes.Active.Roots.ToArray(), static root => root.Get<Rehearsal>() == null && root.Get<AtlasService>() == null);
        Assert.Empty(Errors.Concat(Warnings));
    }

    [Fact]
    public void The_back_key_closes_the_puzzles_sheet_before_it_leaves_the_puzzle()
    {
        Assert.True(Showing.TryOpen("puzzle", out _));
        Do("tap More");
        Do("key Back");
        Assert.True(IsShown("More") && !IsShown("Close"));
    }

    /// <summary>A clip that names a part which is not there says so only when it plays.</summary>
    [Theory]
    [InlineData("Effects", 2)]
    [InlineData("Specials", 16)]
    [InlineData("Skills", 5)]
    [InlineData("Battle/Fights", 21)]
    [InlineData("Battle/Marks", 3)]
    public void Every_effect_plays_to_its_end_without_a_complaint(string page, int seconds)
    {
        Assert.True(Showing.TryOpen($"Gallery/{page}", out _));
        Step(seconds * 60);
        Assert.Empty(Errors.Concat(Warnings));
    }

    private static void Do(string action)
    {
        Step(2);
        Rehearsal.Begin([Cue.Parse($"0 {action}")!]);
        Step(30);
    }

    private static bool IsShown(string key)
    {
        var buttons = new List<Button>();
        foreach (var root in Scenes.Active.Roots) root.GetAllInChildren(buttons);
        return buttons.Exists(button => button.IsActiveAndEnabled && button.GameObject.Name == key);
    }
}
