/*
 * Tests how MessageListCache merges pages of messages and how MessageListCacheStorage keeps such
 * caches as files. The merge tests build a cache from a string of digits, apply one answer and
 * turn the result back into digits. Caches hold at most four messages here, so the limit is
 * reached with short strings. The storage tests work in a temporary directory of their own, which
 * Dispose deletes.
 */
using QvApiModels.Chat;
using QvSdk.Custom;

namespace QvSdk.Tests;

/// <summary>A channel's history in memory and on disk. Each digit of a text stands for a message, the newest first.</summary>
public sealed class MessageListCacheTest : IDisposable
{
    private readonly DirectoryInfo _data = Directory.CreateTempSubdirectory();
    private readonly MessageListCacheStorage _storage;

    /// <summary>
    /// The storage gets a subfolder, so a file that escapes from it still lands in the temporary
    /// directory, where the test can find it.
    /// </summary>
    public MessageListCacheTest() => _storage = new MessageListCacheStorage(Path.Join(_data.FullName, "Chat"));

    public void Dispose() => _data.Delete(recursive: true);

    [Theory]
    [InlineData("", "", "21", false, true, "21", false)]
    [InlineData("21", "2", "3", false, true, "321", false)]
    [InlineData("21", "2", "98", false, false, "98", false)]        // a gap
    [InlineData("21", "1", "32", false, true, "32", false)]         // asked after another message than the newest
    [InlineData("21", "2", "3", true, true, "3", true)]
    [InlineData("21", "2", "7654", true, true, "7654", true)]
    [InlineData("21", "2", "76543", true, true, "7654", false)]     // the end no longer fits
    public void Newer_messages_join_or_replace(string held, string after, string answer, bool done, bool connects, string result, bool hasEnd)
    {
        // New messages go in front only if the answer connects and was asked after the newest one
        // held: "3" after "2" turns "21" into "321". Otherwise, or when the answer is done, it
        // replaces what is held. Of "76543" the limit keeps "7654", and since the oldest message
        // is lost, the cache no longer has the end.
        MessageListCache cache = Holding(held);
        cache.AddLatestMessages(new() { Messages = Messages(answer), Done = done, ConnectAfter = connects }, after);
        Assert.Equal((result, hasEnd), (Ids(cache.Messages), cache.HasEnd));
    }

    [Theory]
    [InlineData("43", "3", "4321", true)]
    [InlineData("43", "4", "43", false)]
    [InlineData("", null, "", false)]
    [InlineData("543", "3", "5432", false)]
    public void Older_messages_join_only_at_the_oldest(string held, string? before, string result, bool hasEnd)
    {
        // The answer "21" joins only if asked before the oldest message: "43" with 3 becomes
        // "4321". With "543" only "2" still fits, so the end is lost although the answer was done.
        MessageListCache cache = Holding(held);
        cache.AppendMessages(new() { Messages = Messages("21"), Done = true }, before);
        Assert.Equal((result, hasEnd), (Ids(cache.Messages), cache.HasEnd));
    }

    /// <summary>
    /// A page holds what is older than its anchor. The oldest message and an unknown one both give
    /// an empty page.
    /// </summary>
    [Theory]
    [InlineData("4", "32")]
    [InlineData("1", "")]
    [InlineData("9", "")]
    public void A_page_follows_its_anchor(string before, string page) => Assert.Equal(page, Ids(Holding("4321").ListBefore(before, 2)));

    [Theory]
    [InlineData("guild-7")]
    [InlineData("../outside")]
    [InlineData("..")]
    public async Task A_cache_comes_back_clean_from_inside_its_folder(string channel)
    {
        await _storage.SaveAsync(channel, Holding("4321"));
        // The second save must replace the first, so only message 5 comes back.
        await _storage.SaveAsync(channel, Holding("5"));
        MessageListCache loaded = await _storage.GetAsync(channel);
        Assert.Equal("""{"MaxMessageCount":4,"HasEnd":false,"Messages":[{"cid":null,"mid":"5","uid":0,"mt":0,"m":null,"dt":0}]}""", loaded.StoredJson);
        Assert.False(loaded.IsDirty());
        // The search covers the whole temporary directory, so a channel name with dots that led
        // outside the folder would show up here.
        Assert.Equal(_storage.Path, Assert.Single(_data.GetFiles("*", SearchOption.AllDirectories)).DirectoryName);

        _storage.Clear();
        // The loaded cache is not dirty, and saving it after Clear writes no file. The folder
        // itself must still exist, or listing it would throw.
        await _storage.SaveAsync(channel, loaded);
        Assert.Empty(Directory.GetFiles(_storage.Path));
    }

    /// <summary>
    /// Broken off JSON, a null document, a null list and a null message.
    /// </summary>
    [Theory]
    [InlineData("{\"Max")]
    [InlineData("null")]
    [InlineData("""{"MaxMessageCount":4,"Messages":null}""")]
    [InlineData("""{"MaxMessageCount":4,"Messages":[null]}""")]
    public async Task A_damaged_file_gives_a_new_cache(string text)
    {
        Directory.CreateDirectory(_storage.Path);
        await File.WriteAllTextAsync(_storage.Filename("guild"), text);
        MessageListCache cache = await _storage.GetAsync("guild");
        // The limit is 1000 and not the 4 from the file, so no part of damaged content is taken
        // over. The new cache is dirty.
        Assert.Equal((1000, 0, true), (cache.MaxMessageCount, cache.Messages.Count, cache.IsDirty()));
    }

    [Fact]
    public async Task Pruning_keeps_the_files_written_last()
    {
        foreach ((string channel, int day) in new[] { ("a", 3), ("b", 1), ("c", 4), ("d", 2) })
        {
            await _storage.SaveAsync(channel, Holding("1"));
            // The times are set by hand, because saves in quick succession might not differ. Days
            // 4 and 3 are the latest, so "c" and "a" stay.
            File.SetLastWriteTimeUtc(_storage.Filename(channel), new DateTime(2026, 3, day, 0, 0, 0, DateTimeKind.Utc));
        }

        _storage.DeleteOld(2);
        Assert.Equal(["a", "c"], Directory.GetFiles(_storage.Path).Select(Path.GetFileName).Order());
    }

    private static MessageListCache Holding(string ids) => new() { MaxMessageCount = 4, Messages = Messages(ids) };

    /// <summary>
    /// Each character becomes one message with that character as its id.
    /// </summary>
    private static List<Responses.ChatMessage> Messages(string ids) => [.. ids.Select(id => new Responses.ChatMessage { ChatMessageId = $"{id}" })];

    private static string Ids(List<Responses.ChatMessage> messages) => string.Concat(messages.Select(message => message.ChatMessageId));
}
