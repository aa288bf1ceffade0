using System.Text.RegularExpressions;
using Game.Shell;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;
using Showings;

namespace Game.Tests;

public partial class LayoutTests
{
    private static readonly string Layouts = Path.Combine(Checkout.Root, "content", "Layouts");

    private static IEnumerable<string> LayoutFiles => Directory.EnumerateFiles(Layouts, "*.xml", SearchOption.AllDirectories);

    /// <summary>Sprites are checked too once the content is built, as ./test does.</summary>
    [Fact]
    public void Every_layout_fits_its_classes_and_finds_its_sprites()
    {
        LayoutLibrary.Register(typeof(ContentPackage).Assembly);
        LayoutLibrary.Register(typeof(Showing).Assembly);
        if (Directory.Exists(ContentPackage.Folder)) Resources.Use(ContentPackage.Folder);
        LayoutLibrary.Open(Layouts);
        Assert.NotEmpty(LayoutLibrary.Paths);
        string[] faults = [.. LayoutLibrary.CheckAll().Select(static fault => fault.Message)];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    /// <summary>Players never load the examples, so that what they see has to do without.</summary>
    [Fact]
    public void No_layout_of_the_game_needs_an_example()
    {
        var examples = typeof(Showing).Assembly.GetTypes().Select(static type => type.Name).Append("Gallery").Append("Showings").ToHashSet();
        var uses = LayoutFiles.Where(static file => Path.GetRelativePath(Layouts, file).Split('/')[0] is not ("Gallery" or "Showings"))
            .SelectMany(file => Uses().Matches(File.ReadAllText(file)).SelectMany(static found => found.Value.Split('<', '"', ' ')).Where(examples.Contains).Select(name => $"{file}: {name}"));
        Assert.Empty(uses);
    }

    /// <summary>What is new must be found. The season pass lights its tabs itself, heroes can nearly always grow, and nobody gives commissions.</summary>
    [Fact]
    public void Every_condition_lights_a_mark_on_some_screen()
    {
        string[] elsewhere =
        [
            nameof(BadgeCondition.None), nameof(BadgeCondition.SeasonPass_Daily), nameof(BadgeCondition.SeasonPass_Season), nameof(BadgeCondition.SeasonPass_Reward),
            nameof(BadgeCondition.Hero_CanGrow), nameof(BadgeCondition.FleaMarket_CommissionBoardComplete), nameof(BadgeCondition.FleaMarket_CommissionBoardRefreshComplete),
        ];
        var words = LayoutFiles.SelectMany(static file => Regex.Matches(File.ReadAllText(file), @"\w+")).Select(static word => word.Value);
        Assert.Empty(Enum.GetNames<BadgeCondition>().Except(elsewhere).Except(words));
    }

    [GeneratedRegex("<\\w+|also=\"[^\"]*|path=\"\\w+")]
    private static partial Regex Uses();
}
