using System.Text.Json;
using QvApiModels.Json;

namespace QvSdk.Custom;

/// <summary>Keeps one JSON file for each chat channel. Loads and saves of one channel must not overlap.</summary>
/// <param name="path">A folder of its own in the player's data: <see cref="Clear"/> empties it.</param>
public sealed class MessageListCacheStorage(string path)
{
    public string Path { get; } = path;
    public int MessageCountPerGroup { get; set; } = 1000;

    public static string ToChatMessageIdListString(MessageListCache cache) => string.Join(",", cache.Messages.Select(message => message.ChatMessageId));

    /// <summary>The id comes from the server. Escaped, dots too, it can neither leave the folder nor meet a half-written file.</summary>
    public string Filename(string channelId)
    {
        ArgumentException.ThrowIfNullOrEmpty(channelId);
        return System.IO.Path.Join(Path, Uri.EscapeDataString(channelId).Replace(".", "%2E", StringComparison.Ordinal));
    }

    /// <summary>The channel's cache; a new one if its file is missing or damaged.</summary>
    public async Task<MessageListCache> GetAsync(string channelId)
    {
        string file = Filename(channelId);
        if (!File.Exists(file))
        {
            return MessageListCache.Create(MessageCountPerGroup);
        }

        string json = await File.ReadAllTextAsync(file);
        if (Parse(json) is not { } cache)
        {
            Logger.Warn($"MessageListCache: invalid cache file [{file}] = {json}");
            return MessageListCache.Create(MessageCountPerGroup);
        }

        LogIds("load cache.", channelId, cache);
        cache.StoredJson = json;
        return cache;
    }

    public async Task SaveAsync(string channelId, MessageListCache cache)
    {
        string json = cache.ToJson();
        if (json == cache.StoredJson)
        {
            Logger.Debug($"MessageListCache: cache({channelId}) is not dirty. skip save.");
            return;
        }

        LogIds("save cache:", channelId, cache);
        string file = Filename(channelId);
        string beside = file + ".new";
        Directory.CreateDirectory(Path);
        await File.WriteAllTextAsync(beside, json);
        File.Move(beside, file, overwrite: true);

        // What was written, for a message may have come in meanwhile.
        cache.StoredJson = json;
    }

    /// <summary>Deletes all files but those written last.</summary>
    public void DeleteOld(int cap)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(cap, $"cap({cap}) < 0");
        foreach (FileInfo file in new DirectoryInfo(Path).GetFiles().OrderBy(file => file.LastWriteTimeUtc).SkipLast(cap))
        {
            file.Delete();
            Logger.Debug($"MessageListCache: {file.Name} deleted.");
        }
    }

    public void Clear()
    {
        if (Directory.Exists(Path))
        {
            Directory.Delete(Path, recursive: true);
            Directory.CreateDirectory(Path);
        }
    }

    private static MessageListCache? Parse(string json)
    {
        try
        {
            MessageListCache? cache = WireJson.Read<MessageListCache>(json);
            return cache is { MaxMessageCount: > 0, Messages: not null } && cache.Messages.TrueForAll(message => message != null) ? cache : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static void LogIds(string deed, string channelId, MessageListCache cache)
    {
        if (Logger.IsLevelEnabled(LogLevel.DEBUG))
        {
            Logger.Debug($"MessageListCache: {deed} group={channelId}, ids=[{ToChatMessageIdListString(cache)}]");
        }
    }
}
