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
        Assert.Equal((7, FileRescue.BegunAnew), (Preferences.GetInt("level", 7), PlayerFiles.Rescue));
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

    [Fact]
    public void A_second_window_writes_nothing_and_goes_on_with_what_the_first_one_left()
    {
        File.WriteAllText(StoreFile, """{ "music": { "Whole": 1 }, "region": { "Whole": 5 } }""");
        using (new FileStream(Path.Combine(_folder, "in-use"), FileMode.Create, FileAccess.Write, FileShare.None))
        {
            Assert.False(PlayerFiles.Take());
            Assert.Equal(1, Preferences.GetInt("music"));
            Preferences.SetInt("film", 1);
            Preferences.Save();
            File.WriteAllText(StoreFile, """{ "music": { "Whole": 0 }, "region": { "Whole": 5 } }""");
        }

        Assert.True(PlayerFiles.Take());
        Assert.Equal((0, false), (Preferences.GetInt("music", 7), Preferences.HasKey("film")));
        Preferences.SetInt("film", 1);
        Preferences.Save();
        Restart();
        Assert.Equal((0, 5, 1), (Preferences.GetInt("music", 7), Preferences.GetInt("region"), Preferences.GetInt("film")));
    }

    [Theory]
    [InlineData("{ \"level\": {")]
    [InlineData("")]
    [InlineData(null)]
    public void The_copy_takes_the_place_of_a_file_that_is_damaged_or_gone_and_the_player_hears_of_it(string? text)
    {
        Preferences.SetInt("level", 3);
        Preferences.Save();
        if (text == null) File.Delete(StoreFile);
        else File.WriteAllText(StoreFile, text);
        for (int start = 0; start < 2; start++)
        {
            Restart();
            Assert.Equal((3, start == 0 ? FileRescue.Restored : FileRescue.None), (Preferences.GetInt("level"), PlayerFiles.Rescue));
        }
    }

    [Theory]
    [InlineData("../other")]
    [InlineData("cache\\..\\..\\other")]
    [InlineData("/etc/other")]
    public void No_name_leads_out_of_the_folder(string name) => Assert.Throws<ArgumentException>(() => PlayerFiles.PathOf(name));

    private void Restart() => PlayerFiles.Use(_folder);
}
