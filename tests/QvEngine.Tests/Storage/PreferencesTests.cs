using QvEngine.Storage;

namespace QvEngine.Tests.Storage;

public sealed class PreferencesTests : EngineTest
{
    private readonly string _folder = Directory.CreateTempSubdirectory("player").FullName;

    public PreferencesTests() => Restart();

    private string StoreFile => Path.Combine(_folder, "preferences.json");

    public override void Dispose()
    {
        PlayerFiles.Use(null);
        Directory.Delete(_folder, true);
        base.Dispose();
    }

    [Fact]
    public void Values_keep_their_kind_and_outlast_the_program()
    {
        Preferences.SetString("name", "점등사 \"1\"\n");
        Preferences.SetInt("level", 0);
        Preferences.SetFloat("volume", 0.1f);
        Preferences.SetInt("gone", 1);
        Preferences.DeleteKey("gone");
        ApplicationEvents.Quit();
        Restart();
        Assert.Equal(("점등사 \"1\"\n", 0, 0.1f), (Preferences.GetString("name"), Preferences.GetInt("level", 7), Preferences.GetFloat("volume")));
        Assert.Equal((7, false), (Preferences.GetInt("volume", 7), Preferences.HasKey("gone")));

        Preferences.DeleteAll();
        Preferences.Save();
        Restart();
        Assert.False(Preferences.HasKey("name"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("[1, 2]")]
    [InlineData("{ \"level\": { \"Whole\": 3")]
    [InlineData("{ \"level\": null }")]
    public void A_damaged_file_is_set_aside_and_the_player_starts_with_defaults(string text)
    {
        File.WriteAllText(StoreFile, text);
        Assert.Equal(7, Preferences.GetInt("level", 7));
        Assert.Single(Warnings);
        Preferences.SetInt("level", 1);
        Preferences.Save();
        Restart();
        Assert.Equal((1, text), (Preferences.GetInt("level"), File.ReadAllText(StoreFile + ".damaged")));
    }

    [Fact]
    public void A_failed_save_leaves_the_old_file_whole_and_is_made_up_for()
    {
        Preferences.SetInt("level", 1);
        Preferences.Save();
        string saved = File.ReadAllText(StoreFile);
        var obstacle = Directory.CreateDirectory(StoreFile + ".new");
        Preferences.SetInt("level", 2);
        Preferences.Save();
        Assert.Equal((saved, 1), (File.ReadAllText(StoreFile), Warnings.Count));

        obstacle.Delete();
        Preferences.Save();
        Restart();
        Assert.Equal(2, Preferences.GetInt("level"));
    }

    [Theory]
    [InlineData("../other")]
    [InlineData("cache\\..\\..\\other")]
    [InlineData("/etc/other")]
    public void No_name_leads_out_of_the_folder(string name) => Assert.Throws<ArgumentException>(() => PlayerFiles.PathOf(name));

    private void Restart() => PlayerFiles.Use(_folder);
}
