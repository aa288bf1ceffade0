using Game.Services.Assets;
using Game.Shell;
using QvEngine.Drawing;

namespace Game.Tests.Views;

public sealed class GuideDataTests : PackageTest
{
    /// <summary>A slip in one of these files is only a line in the log, and a page that stays empty.</summary>
    [Fact]
    public void Every_guide_and_page_of_rules_can_be_read_and_has_its_pictures_and_words()
    {
        string texts = File.ReadAllText(Path.Combine(ContentPackage.Folder, "Tables", "string_data.csv"));
        Assert.All(Names("ImageGuideData"), name =>
            Assert.All(Assert.IsType<ImageGuideData>(ResourceManager.Load<ImageGuideData>(name)).PageDatas, page => Assert.True(HasText(page.StringDataKey) && page.Image != null, page.StringDataKey)));
        Assert.All(Names("GameRuleData"), name =>
            Assert.All(
                Assert.IsType<GameRuleData>(ResourceManager.Load<GameRuleData>(name)).GameRuleDatas,
                rule => Assert.True(rule.ContentType == GameRuleData.ContentType.String ? HasText(rule.Key) : Sprites.FindIfAny(rule.Key) != null, rule.Key)));
        Assert.Empty(Errors);

        bool HasText(string key) => texts.Contains($"\n{key},", StringComparison.Ordinal);
    }

    private static string[] Names(string folder)
    {
        string[] files = Directory.GetFiles(Path.Combine(ContentPackage.Folder, folder), "*.json");
        Assert.NotEmpty(files);
        return [.. files.Select(file => $"{folder}/{Path.GetFileNameWithoutExtension(file)}")];
    }
}
