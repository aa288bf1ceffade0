using System.Text.RegularExpressions;
using Game.Shell;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Tests;

public class LayoutTests
{
    /// <summary>Sprites are checked too once the content is built, as ./test does.</summary>
    [Fact]
    public void Every_layout_fits_its_classes_and_finds_its_sprites()
    {
        LayoutLibrary.Register(typeof(ContentPackage).Assembly);
        if (Directory.Exists(ContentPackage.Folder)) Resources.Use(ContentPackage.Folder);
        LayoutLibrary.Open(Path.Combine(Checkout.Root, "content", "Layouts"));
        Assert.NotEmpty(LayoutLibrary.Paths);
        string[] faults = [.. LayoutLibrary.CheckAll().Select(static fault => fault.Message)];
        Assert.True(faults.Length == 0, string.Join('\n', faults));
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
        var words = Directory.EnumerateFiles(Path.Combine(Checkout.Root, "content", "Layouts"), "*.xml", SearchOption.AllDirectories)
            .SelectMany(static file => Regex.Matches(File.ReadAllText(file), @"\w+")).Select(static word => word.Value);
        Assert.Empty(Enum.GetNames<BadgeCondition>().Except(elsewhere).Except(words));
    }
}
