using QvMetaTable.Custom;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;
using QvMetaTable.Tables.Client;
using QvMetaTable.Utils;

namespace QvMetaTable.Tests.Custom;

public class TextLookupsTest
{
    [Fact]
    public async Task Texts_are_ready_to_be_shown()
    {
        MetaTableService service = await SmallWorld.Load(("string_data", "Id,Kor,Eng\na,\"say \"\"hi\"\"\\n[ff0000]Hot[-] deal\",b"));
        var texts = new TextCustomRepository<StringData>(service.StringRepository);

        Assert.Equal("say \"hi\"\n<color=#ff0000>Hot</color> deal", texts.GetString("a"));
        Assert.Equal(("b", "no\\ne"), (texts.GetString("a", (LocalizeType)7), texts.GetString("no\\ne")));
    }

    [Theory]
    [InlineData("ushers", "u*****", "she he hers", false)]
    [InlineData("ahishe", "a*****", "his she he", false)]    // his and she share a letter
    [InlineData("hhe", "h**", "he", true)]
    [InlineData("hHe", "hHe", "", false)]
    [InlineData("", "", "", false)]
    public void Keywords_are_found_and_masked(string text, string masked, string found, bool isAtStart)
    {
        var tree = new AhoCorasickTree(["he", "she", "his", "hers"]);

        Assert.Equal((masked, text != masked), (tree.FindAllAndReplace(text, '*'), tree.Contains(text)));
        Assert.Equal((found, isAtStart), (string.Join(' ', tree.FindAll(text)), tree.ContainsThatStart(text)));
    }

    [Fact]
    public void Masking_agrees_with_a_plain_search()
    {
        var random = new Random(7);
        for (int round = 0; round < 300; round++)
        {
            string[] words = [.. Enumerable.Range(0, 5).Select(_ => RandomText(1, 4))];
            string text = RandomText(0, 20);
            char[] expected = text.ToCharArray();
            foreach (string word in words)
            {
                for (int i = text.IndexOf(word, StringComparison.Ordinal); i >= 0; i = text.IndexOf(word, i + 1, StringComparison.Ordinal))
                    Array.Fill(expected, '*', i, word.Length);
            }

            Assert.Equal(new string(expected), new AhoCorasickTree(words).FindAllAndReplace(text, '*'));
        }

        string RandomText(int min, int max) => new([.. Enumerable.Range(0, random.Next(min, max + 1)).Select(_ => (char)('a' + random.Next(3)))]);
    }

    [Fact]
    public async Task Words_are_banned_in_every_language()
    {
        MetaTableService service = await SmallWorld.Load(("ban_word_data", "Id,Kr,De\n1,나쁜,\n2,,böse"), ("ban_name_data", "Id,En\n1,admin"));
        var words = new BanWordCustomRepository(service.BanWordRepository);

        Assert.True(words.IsBanWord("sehr böse!"));
        Assert.False(words.IsBanWord("Böse"));
        Assert.Equal("** ****", words.FindAllAndReplaceBanWord("나쁜 böse", '*'));
        Assert.True(new BanNameCustomRepository(service.BanNameRepository).IsBanName("xadminx"));
    }

    [Fact]
    public async Task Stalls_and_stories_are_for_some_countries()
    {
        MetaTableService service = await SmallWorld.Load(("flea_market_stall_data", "Id,IsOpenKorea,IsOpenGlobal\n1,True,\n2,,True"));
        var replays = new StoryReplayRepository();
        await replays.LoadAsync(
            new MemoryFileProvider { OtherFiles = "Id,GroupId,Category,IsOpenKorea\n1,5,SpecialStory,True\n2,5,SpecialStory,True\n3,6,SpecialStory," }, 1, CancellationToken.None);
        var korean = new StoryReplayCustomRepository(replays, 82);

        Assert.Equal([2], new FleaMarketStallCustomRepository(service.FleaMarketStallRepository, 852).GetAll().Select(stall => stall.Id));
        Assert.Equal(0, new FleaMarketStallCustomRepository(service.FleaMarketStallRepository, 49).GetCount());
        Assert.Equal([5], korean.GetAllCategoryGroupDic[StoryReplayData.CategoryType.SpecialStory]);
        Assert.Equal(2, korean.GetAllGroupData(5).Count);
    }

    [Fact]
    public async Task Stages_start_tutorials_and_stories()
    {
        MetaTableService service = await SmallWorld.Load(
            ("tutorial_ingame_data", "Id,EnterStageId\n7,100"),
            ("contents_unlock_data", "Id,ContentsType\n1,Guild\n2,Guild"));
        var stories = new StorySystemRepository();
        await stories.LoadAsync(
            new MemoryFileProvider { OtherFiles = "Id,GroupId,StartEnum,StartEnumValue\n11,2,None,\n10,2,StageStart,7\n9,3,StageStart,8" }, 1, CancellationToken.None);
        var starts = new StorySystemCustomRepository(stories);
        var tutorials = new IngameTutorialCustomRepository(service.IngameTutorialRepository);

        Assert.Equal((true, 7), (tutorials.Invokable(100, out int tutorial), tutorial));
        Assert.Equal((false, 0), (tutorials.Invokable(101, out tutorial), tutorial));
        Assert.Equal([(3, 8), (2, 7)], starts.GetGroupPlayDatasPerStartType(StorySystemData.StartType.StageStart)!.Select(story => (story.GroupId, story.StartValue)));
        Assert.Equal([10, 11], starts.Get(2)!.DataList.Select(page => page.Id));
        Assert.Null(starts.GetGroupPlayDatasPerStartType(StorySystemData.StartType.Event));
        Exception error = Assert.Throws<InvalidDataException>(() => new ContentsUnlockCustomRepository(service.ContentsUnlockRepository));
        Assert.Equal("contents_unlock_data: two rows are for Guild.", error.Message);
    }
}
